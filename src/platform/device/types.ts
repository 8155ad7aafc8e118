export type Device = {
  system: 'android' | 'ios' | 'web';
  /** The system's own name for its version. Android's is a number. */
  platformVersion: string | number;
  /** The version as people know it. */
  systemVersion: string | null;
  brand: string | null;
  /** The maker's code for the model where there is one, else the model's name. */
  model: string | null;
  /** The device's name in logs. */
  name: string;
};

export type DescribeDevice = () => Device;

/** The same for as long as the app is installed. */
export type GetUniqueId = () => Promise<string>;

/** When the app was first installed, in milliseconds. */
export type GetInstallTime = () => Promise<number | undefined>;

/** Known only while the device is on its mobile network. */
export type GetCarrier = () => Promise<string | undefined>;

/** Version and build of the host that the app runs in. */
export type AppVersion = { app: string | null; build: string | null };
