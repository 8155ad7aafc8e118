export type Device = {
  system: 'android' | 'ios' | 'web';
  /** The version as the system reports it. On Android this is a number. */
  platformVersion: string | number;
  /** The version as users know it. */
  systemVersion: string | null;
  brand: string | null;
  /** The manufacturer's code for the model, or the model's name if there is no code. */
  model: string | null;
  /** The device's name in logs. */
  name: string;
};

export type DescribeDevice = () => Device;

/** Stays the same until the app is uninstalled. */
export type GetUniqueId = () => Promise<string>;

/** When the app was first installed, in milliseconds. */
export type GetInstallTime = () => Promise<number | undefined>;

/** Only known while the device uses its mobile network. */
export type GetCarrier = () => Promise<string | undefined>;

/** Version and build number of the native host. */
export type AppVersion = { app: string | null; build: string | null };
