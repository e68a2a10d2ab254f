import { useState, type CSSProperties, type SyntheticEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PictureProps } from './Picture';
import { color } from '../kit/theme';
import { useRetries } from '../../platform/network/useRetries';

/** What the browser gets for a picture of the app. */
type Bundled = { uri: string };

const addressOf = (picture: PictureProps['source']) =>
  picture && typeof picture === 'object' ? (picture as Bundled).uri : (picture as string | null | undefined);

/**
 * The phones' picture view is heavy in a browser, where the start and every list draw many at once. This
 * one is an <img> in the same place and size, over its placeholder until it has come.
 */
export function Picture({
  source,
  placeholder,
  contentFit = 'cover',
  transition = 150,
  tintColor,
  onLoad,
  onError,
  accessibilityLabel = '',
  style,
  ...props
}: PictureProps) {
  const [hasCome, setHasCome] = useState(false);
  const { attempt, setLost } = useRetries();
  const own = Boolean(source) && typeof source !== 'string';
  const address = addressOf(source);
  const standIn = addressOf(placeholder ?? (own || placeholder === null ? undefined : fallback()));
  const standInFit: CSSProperties = placeholder ? {} : { objectFit: 'contain', backgroundColor: fallbackColor };
  const fit: CSSProperties = { ...whole, objectFit: contentFit };
  const fade = (shown: boolean): CSSProperties => ({ ...fit, opacity: shown ? 1 : 0, transition: `opacity ${transition}ms` });

  return (
    <View {...props} style={[styles.frame, style as object]}>
      {standIn ? (
        <img
          // At each new try; one that has come stays as it is, and does not flicker.
          ref={(img) => void (img?.complete && img.naturalWidth === 0 && (img.src = standIn))}
          src={standIn}
          alt=""
          draggable={false}
          style={{ ...fade(!hasCome), ...standInFit }}
          onLoad={show}
          onError={(event) => {
            hide(event);
            setLost(true);
          }}
        />
      ) : null}
      {address && tintColor ? (
        <div style={{ ...whole, ...stencil(address, contentFit), backgroundColor: String(tintColor) }} />
      ) : null}
      {address && !tintColor ? (
        <img
          key={attempt}
          // One that the browser still has shows no placeholder first.
          ref={(img) => void (img?.complete && img.naturalWidth > 0 && setHasCome(true))}
          src={address}
          alt={accessibilityLabel}
          draggable={false}
          loading="lazy"
          style={own ? fit : fade(hasCome)}
          onLoad={(event) => {
            const { currentSrc: url, naturalWidth: width, naturalHeight: height } = event.currentTarget;
            show(event);
            setLost(false);
            if (!own) setHasCome(true);
            onLoad?.({ cacheType: 'none', source: { url, width, height, mediaType: null } });
          }}
          onError={(event) => {
            hide(event);
            setHasCome(false);
            setLost(true);
            onError?.({ error: 'broken' });
          }}
        />
      ) : null}
    </View>
  );
}

/** The browser's sign for a broken picture is never shown. */
const hide = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => void (currentTarget.style.visibility = 'hidden');
const show = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => void (currentTarget.style.visibility = 'visible');

function stencil(address: string, fit: string): CSSProperties {
  return { mask: `url("${address}") center / ${fit === 'fill' ? '100% 100%' : fit} no-repeat` };
}

const fallback = () => require('../../resource/imgs/image_default.png') as number;
/** Its own ground, which fills what a wide picture leaves. */
const fallbackColor = color.fill;
const whole: CSSProperties = { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' };
const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
