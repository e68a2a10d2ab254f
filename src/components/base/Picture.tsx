import { Image, type ImageProps } from 'expo-image';

type Props = Omit<ImageProps, 'source' | 'placeholder'> & {
  /** An address, or a picture of the app. Without one the placeholder stays. */
  source?: string | number | null;
  /** Pictures of the app itself need no placeholder. */
  placeholder?: number | null;
};

/** Every picture shows the placeholder until it has come, in the same place and size. */
export function Picture({ source, placeholder, contentFit = 'cover', ...props }: Props) {
  // Bundled pictures are numbers on phones and records in the browser.
  const own = Boolean(source) && typeof source !== 'string';
  const standIn = placeholder ?? (own || placeholder === null ? undefined : fallback());
  return (
    <Image
      contentFit={contentFit}
      placeholderContentFit={contentFit}
      transition={own ? 0 : 150}
      draggable={false}
      {...props}
      source={typeof source === 'string' && source ? { uri: source } : (source || standIn)}
      placeholder={standIn}
    />
  );
}

const fallback = () => require('../../resource/imgs/image_default.png') as number;
