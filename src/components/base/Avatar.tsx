import { Picture } from './Picture';
import { color } from '../kit/theme';

const avatar = () => require('../../resource/imgs/defaultHeadIcon.png') as number;

/** A person, round. `member` puts a gold ring around. */
export function Avatar({
  source,
  size = 48,
  member = false,
}: {
  source?: string | number | null;
  size?: 32 | 48 | 64 | number;
  member?: boolean;
}) {
  return (
    <Picture
      source={source || avatar()}
      placeholder={avatar()}
      style={[{ width: size, height: size, borderRadius: size / 2 }, member ? ring : null]}
    />
  );
}

const ring = { borderWidth: 2, borderColor: color.gold } as const;
