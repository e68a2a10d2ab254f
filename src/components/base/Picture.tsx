import { Image, type ImageProps } from 'expo-image';

import { useRetries } from '../../platform/network/useRetries';

type Shared =
  'accessibilityLabel' | 'contentFit' | 'onError' | 'onLayout' | 'onLoad' | 'pointerEvents' | 'style' | 'testID' | 'tintColor';

export type PictureProps = Pick<ImageProps, Shared> & {
  /** An address, or a picture of the app. Without one the placeholder stays. */
  source?: string | number | null;
  /** Pictures of the app itself need no placeholder. */
  placeholder?: number | null;
  /** Milliseconds in which it takes the placeholder's place. */
  transition?: number;
};

/** Every picture shows the placeholder until it has come, in the same place and size. */
export function Picture({ source, placeholder, contentFit = 'cover', transition, onError, onLoad, ...props }: PictureProps) {
  const { attempt, setLost } = useRetries();
  const own = typeof source === 'number';
  const standIn = placeholder ?? (own || placeholder === null ? undefined : fallback());
  return (
    <Image
      key={attempt}
      // Rows that scroll back into sight have their pictures at once.
      cachePolicy="memory-disk"
      contentFit={contentFit}
      placeholderContentFit={placeholder ? contentFit : 'cover'}
      {...props}
      // At each new try the placeholder would fade in once more.
      transition={attempt > 0 ? 0 : (transition ?? (own ? 0 : 150))}
      source={typeof source === 'string' && source ? { uri: source } : source || standIn}
      placeholder={standIn}
      onError={(event) => {
        setLost(true);
        onError?.(event);
      }}
      onLoad={(event) => {
        setLost(false);
        onLoad?.(event);
      }}
    />
  );
}

const fallback = () => require('../../resource/imgs/image_default.png') as number;
