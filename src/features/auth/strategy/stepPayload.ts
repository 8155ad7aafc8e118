import type { AuthStrategyStepPayload } from '@contract/inputs.generated';

/** The names under which the server expects each step's values. */
export const stepToPayloadWrapperMapping = {
  AuthStrategyStepFillPhone: 'AuthStrategyStepRequestPhone',
  AuthStrategyStepValidatePincode: 'AuthStrategyStepValidatePin',
  AuthStrategyStepValidateMobileId: 'AuthStrategyStepValidateMobileId',
  AuthStrategyStepFillUserInfo: 'AuthStrategyStepFillUserInfo',
  AuthStrategyStepRequestYandex: 'AuthStrategyStepRequestYandex',
  AuthStrategyStepRequestSocNet: 'AuthStrategyStepRequestSocNet',
  AuthStrategyStepRequestSocNetImplicit: 'AuthStrategyStepRequestSocNetImplicit',
  AuthStrategyStepRequestGoogle: 'AuthStrategyStepRequestGoogle',
} as const satisfies Record<string, keyof AuthStrategyStepPayload>;

type Wrappers = typeof stepToPayloadWrapperMapping;
export type SubmittedStep = keyof Wrappers;
export type StepValues<Kind extends SubmittedStep> = NonNullable<AuthStrategyStepPayload[Wrappers[Kind]]>;
