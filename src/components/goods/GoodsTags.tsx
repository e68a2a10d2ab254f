import { Tag } from '../base/Tag';

type Value = string | number | undefined;
type Props = { deduc?: Value; shareMoney?: Value; labels?: readonly string[] };

/** What a goods saves members, what sharing it earns, and the mall's own labels. */
export function GoodsTags({ deduc, shareMoney, labels = [] }: Props) {
  return (
    <>
      {Number(deduc) > 0 ? <Tag>{`会员减${deduc}元`}</Tag> : null}
      {Number(shareMoney) > 0 ? <Tag look="amber">{`分享赚${shareMoney}元`}</Tag> : null}
      {labels.map((label) => (
        <Tag key={label} look="line">
          {label}
        </Tag>
      ))}
    </>
  );
}
