/** What the phone's own side sends to open a target. */
export type NativeJumpPayload = {
  type?: number | string;
  id?: number | string;
  typeId?: number | string;
  codeNumber?: string;
};

export type NativeJumpEvent = 'share' | 'sendValue';
