/*
 * Lists the kinds of certificate and saves the tapped one at once, with no separate button.
 * `SavedExit` posts the code, shows the result and closes the page after a success.
 */
import { observer } from 'mobx-react-lite';
import { KeyboardScroll } from '../../../components/base/KeyboardScroll';
import { Card } from '../../../components/cards/Card';
import { Row, Rows } from '../../../components/cards/Row';
import { BaseUrl } from '../../../core/api/hosts';
import { SaveCardTypes } from '../../../core/api/mainPaths';
import { isOk } from '../../../core/request/reply';
import type { SavedExit } from '../SavedExit';

/** In the order of their codes, which begin with 1. */
const cardTypes = ['身份证', '签证', '护照', '户口本', '军人证', '港澳通行证', '居住证'];

/**
 * Half a second leaves time to read the words before the page goes.
 */
function saveCardType(exit: SavedExit, certifiType: number): Promise<void> {
  return exit.save(
    BaseUrl + SaveCardTypes,
    { certifiType },
    { stay: 500, say: (outcome) => (isOk(outcome) ? '修改成功' : '修改失败') },
  );
}

/**
 * The code is the place in the list plus one: 护照 at index 2 is sent as 3. Moving an entry would
 * change what is sent.
 */
export const CertificatePage = observer(function CertificatePage({ exit }: { exit: SavedExit }) {
  return (
    <KeyboardScroll>
      <Card flush>
        <Rows>
          {cardTypes.map((name, index) => (
            <Row key={name} title={name} onPress={() => void saveCardType(exit, index + 1)} />
          ))}
        </Rows>
      </Card>
    </KeyboardScroll>
  );
});
