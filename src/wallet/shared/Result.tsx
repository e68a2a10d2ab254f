import type { ComponentProps } from 'react';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { Notice } from '../../components/states/Notice';

type Props = Omit<ComponentProps<typeof Notice>, 'picture'> & { bar: string; picture?: number };

/** What became of a withdrawal, in place of its form. */
export const Result = ({ bar, picture = done(), ...notice }: Props) => (
  <Page title={bar}>
    <Scroll flush>
      <Notice picture={picture} {...notice} />
    </Scroll>
  </Page>
);

const done = () => require('../../resource/imgs/successIcon.png') as number;
