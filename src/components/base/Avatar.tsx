import { Picture } from './Picture';
import { color } from '../kit/theme';

const avatar = () => require('../../resource/imgs/defaultHeadIcon.png') as number;

type Props = { source?: string | number | null; size?: number; /** Puts a gold ring around. */ member?: boolean };

/** A person, round. */
export function Avatar({ source, size = 48, member = false }: Props) {
  return (
    <Picture
      source={source || avatar()}
      placeholder={avatar()}
      style={[{ width: size, height: size, borderRadius: size / 2 }, member ? ring : null]}
    />
  );
}

const ring = { borderWidth: 2, borderColor: color.gold } as const;
