import { StyleSheet, View } from 'react-native';

import { loginFirst } from '../../core/screen/Source';
import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { PrimaryButton } from '../base/PrimaryButton';
import { fixPx } from '../kit/sizes';

type Props = {
  image?: number;
  text?: string;
  /** Set: the picture of an empty order list, never with a button. */
  order?: number;
  buttonStyle?: { title?: string; onPress: () => void };
};

/** Nothing to show, and what to do about it. */
export function NoDataView({ image, text, order, buttonStyle }: Props) {
  return (
    <View style={styles.area}>
      {order ? (
        <Picture source={require('../../resource/imgs/orderEmpty.png') as number} style={styles.orderPicture} />
      ) : (
        <Picture
          source={image ?? (require('../../resource/imgs/flashSale/empty.png') as number)}
          contentFit="contain"
          style={styles.picture}
        />
      )}
      <AppText bold style={styles.text}>
        {text || '暂无信息'}
      </AppText>
      {buttonStyle && !order ? (
        <PrimaryButton
          kind="second"
          title={buttonStyle.title || '去首页看看'}
          onPress={buttonStyle.onPress}
          style={styles.button}
        />
      ) : null}
    </View>
  );
}

/** The network failed; the tap asks again. */
export function DisconnectEmpty({ onPress }: { onPress: () => void }) {
  return <NoDataView image={disconnected()} text="网络出现问题啦, 请检查网络" buttonStyle={{ title: '点击刷新', onPress }} />;
}

/** In place of what did not come: the server's reason, or else the network's; the tap asks again. */
export function FailedView({ refusal, onRetry }: { refusal: string; onRetry: () => void }) {
  if (!refusal) return <DisconnectEmpty onPress={onRetry} />;
  return (
    <NoDataView
      image={refused()}
      text={refusal}
      buttonStyle={{ title: refusal === loginFirst ? '登录' : '点击刷新', onPress: onRetry }}
    />
  );
}

export function ErrorPage({ message }: { message?: string }) {
  return <NoDataView image={disconnected()} text={message} />;
}

const refused = () => require('../../resource/imgs/refused.png') as number;
const disconnected = () => require('../../resource/imgs/disconnect.png') as number;

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  orderPicture: { width: fixPx(374), height: fixPx(288) },
  picture: { width: fixPx(240), height: fixPx(240) },
  text: {
    marginTop: fixPx(40),
    marginBottom: fixPx(60),
    paddingHorizontal: 40,
    textAlign: 'center',
  },
  button: { minWidth: 140, height: 40 },
});
