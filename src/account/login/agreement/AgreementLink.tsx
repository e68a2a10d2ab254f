/*
 * Shows a text link and holds the open state of the dialog it opens, so a form can place it
 * without any state of its own.
 */
import { type ComponentProps, useState } from 'react';

import { TextLink } from '../../form/TextLink';
import { AgreementDialog } from './AgreementDialog';

/** Opens the service agreement over the form. */
export function AgreementLink(look: Pick<ComponentProps<typeof TextLink>, 'ink' | 'underline'>) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TextLink title="服务协议" {...look} onPress={() => setOpen(true)} />
      <AgreementDialog visible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}
