import {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from 'yoga-layout/load';

import type { Box, Seen, Size } from './readViews';

const sides = { left: Edge.Left, top: Edge.Top, right: Edge.Right, bottom: Edge.Bottom };
const ofSides = (before: string, after = '') => Object.keys(sides).map((side) => before + side + after);

/** All that decides where things are. */
export const layoutProperties = [
  ...['display', 'position', 'overflow-x', 'overflow-y', 'aspect-ratio', 'row-gap', 'column-gap'],
  ...['width', 'height', 'min-width', 'min-height', 'max-width', 'max-height'],
  ...['flex-direction', 'flex-wrap', 'flex-grow', 'flex-shrink', 'flex-basis'],
  ...['justify-content', 'align-items', 'align-self', 'align-content'],
  ...[ofSides(''), ofSides('margin-'), ofSides('padding-')].flat(),
  ...[ofSides('border-', '-width'), ofSides('border-', '-style')].flat(),
];

type Length = number | 'auto' | `${number}%`;
/** Words such as "none" give NaN, with which Yoga leaves a length open. */
const length = (text = '') => (text === 'auto' || text.endsWith('%') ? text : parseFloat(text)) as Length;
const fixedLength = (text = '') => length(text === 'auto' ? 'none' : text) as Exclude<Length, 'auto'>;

/** "flex-start" is `FlexStart` there. */
function named<T>(names: Record<string, T | string>, word = ''): T | undefined {
  const name = word.replace(/(?:^|-)(.)/g, (_, letter: string) => letter.toUpperCase());
  return names[name] as T | undefined;
}

function setStyle(node: Node, style: Record<string, string>): void {
  node.setDisplay(style.display === 'none' ? Display.None : Display.Flex);
  node.setPositionType(/absolute|fixed/.test(style.position!) ? PositionType.Absolute : PositionType.Relative);
  const overflow = `${style['overflow-x']} ${style['overflow-y']}`;
  if (/auto|scroll/.test(overflow)) node.setOverflow(Overflow.Scroll);
  else if (overflow.includes('hidden')) node.setOverflow(Overflow.Hidden);

  node.setWidth(length(style.width));
  node.setHeight(length(style.height));
  node.setMinWidth(fixedLength(style['min-width']));
  node.setMinHeight(fixedLength(style['min-height']));
  node.setMaxWidth(fixedLength(style['max-width']));
  node.setMaxHeight(fixedLength(style['max-height']));
  const [across, down = 1] = style['aspect-ratio']!.split('/').map(Number);
  node.setAspectRatio(across! / down);

  node.setFlexDirection(named(FlexDirection, style['flex-direction']) ?? FlexDirection.Column);
  node.setFlexWrap(style['flex-wrap'] === 'wrap' ? Wrap.Wrap : Wrap.NoWrap);
  node.setFlexGrow(Number(style['flex-grow']));
  node.setFlexShrink(Number(style['flex-shrink']));
  // `flex: 1` is 0% in browsers, and 0 on phones.
  node.setFlexBasis(style['flex-basis'] === '0%' ? 0 : length(style['flex-basis']));
  node.setJustifyContent(named(Justify, style['justify-content']) ?? Justify.FlexStart);
  node.setAlignItems(named(Align, style['align-items']) ?? Align.Stretch);
  node.setAlignSelf(named(Align, style['align-self']) ?? Align.Auto);
  node.setAlignContent(named(Align, style['align-content']) ?? Align.FlexStart);
  node.setGap(Gutter.Row, parseFloat(style['row-gap']!));
  node.setGap(Gutter.Column, parseFloat(style['column-gap']!));
  for (const [side, edge] of Object.entries(sides)) {
    node.setPosition(edge, fixedLength(style[side]));
    node.setMargin(edge, length(style[`margin-${side}`]));
    node.setPadding(edge, fixedLength(style[`padding-${side}`]));
    node.setBorder(edge, style[`border-${side}-style`] === 'none' ? 0 : parseFloat(style[`border-${side}-width`]!));
  }
}

/** At the width that the browser gave it, a text is as high as there; at others, about as high as its lines. */
function sizeWithin({ natural, given }: NonNullable<Seen['content']>, width: number): Size {
  if (Math.abs(width - given.width) < 1) return { width, height: given.height };
  if (!(width < natural.width)) return natural;
  return { width, height: Math.ceil(natural.width / width) * natural.height };
}

export type Placed = Box & { seen: Seen; children: Placed[] };

/** Lays views out with the engine of React Native, in the mode that it uses there. */
export async function createLayout(): Promise<(root: Seen) => Placed> {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  config.setErrata(Errata.All);
  config.setPointScaleFactor(0);

  function build(seen: Seen): Node {
    const node = yoga.Node.create(config);
    setStyle(node, seen.style);
    const { content } = seen;
    if (content) {
      node.setMeasureFunc((width, widthMode, height, heightMode) => {
        const size = sizeWithin(content, widthMode === MeasureMode.Undefined ? Infinity : width);
        return {
          width: widthMode === MeasureMode.Exactly ? width : size.width,
          height: heightMode === MeasureMode.Exactly ? height : size.height,
        };
      });
    }
    seen.children.forEach((child, index) => node.insertChild(build(child), index));
    return node;
  }

  function read(seen: Seen, node: Node): Placed {
    const { left, top, width, height } = node.getComputedLayout();
    return { seen, left, top, width, height, children: seen.children.map((child, index) => read(child, node.getChild(index))) };
  }

  return (root) => {
    const node = build(root);
    node.calculateLayout(root.width, root.height, Direction.LTR);
    const placed = read(root, node);
    node.freeRecursive();
    return placed;
  };
}
