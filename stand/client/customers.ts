export type Customer = {
  id: string;
  name: string;
  /** Digits only. */
  phone: string;
  email: string | null;
  isEmailConfirmed: boolean;
  gender: 'male' | 'female' | null;
  /** The day when the customer signed up, such as "2024-05-14". */
  joinedOn: string;
  /** A picture's path on the stand, without scheme and host. */
  avatar: string | null;
  cityId: string | null;
  placeId: string | null;
  /** Whether the app offers the customer a way back to the previous one. */
  isFromFormerApp: boolean;
  notifications: { sms: boolean; email: boolean; push: boolean; marketing: boolean };
};

export const aCustomer = (fields?: Partial<Customer>): Customer => ({
  id: '42',
  name: 'Анна',
  phone: '79161234567',
  email: 'anna@example.com',
  isEmailConfirmed: true,
  gender: 'female',
  joinedOn: '2024-05-14',
  avatar: '/pictures/faces/1.png',
  cityId: 'msk',
  placeId: '15',
  isFromFormerApp: false,
  notifications: { sms: true, email: true, push: true, marketing: false },
  ...fields,
});

export const prettyPhone = (phone: string) =>
  phone.replace(/^([17]|\d{3})(\d{2,3})(\d{3})(\d{2})(\d{2})$/, '+$1 $2 $3-$4-$5');

/** For the person at the terminal, where the codes also appear. */
export function howToSignIn(): string {
  const { name, phone } = aCustomer();
  return `Sign in as ${name} with ${prettyPhone(phone)}, or with another number as somebody new.\n  The code appears here.`;
}
