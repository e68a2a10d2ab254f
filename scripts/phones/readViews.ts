export type Size = { width: number; height: number };
/** Its place is that within the view around it. */
export type Box = Size & { left: number; top: number };

/** A view as the browser laid it out, before any transform. */
export type Seen = Box & {
  /** The components that it was drawn by, from the inside out. */
  drawnBy: string[];
  words: string;
  style: Record<string, string>;
  /** What texts and pictures take without their padding: on one line, and at the width that the browser gave them. */
  content?: { natural: Size; given: Size };
  children: Seen[];
};

type Fiber = { type?: { displayName?: string; name?: string }; _debugOwner?: Fiber };

/** Runs in the page, so it stands alone. React Native's views are flex boxes there, and its texts have a direction. */
export function readViews(properties: readonly string[]): Seen {
  const root = document.querySelector<HTMLElement>('#root')!;

  function drawnBy(element: Element): string[] {
    const key = Object.keys(element).find((name) => name.startsWith('__reactFiber$'));
    const names: string[] = [];
    let fiber = key ? (element as unknown as Record<string, Fiber>)[key] : undefined;
    for (; fiber; fiber = fiber._debugOwner) names.push(fiber.type?.displayName ?? fiber.type?.name ?? '');
    return names.filter((name) => name && !/^(View|Text)$/.test(name)).slice(0, 4);
  }

  /** Drawings have no offsets, but their centre, which stays in place while they turn round. */
  function boxOf(element: HTMLElement) {
    const { offsetWidth: width = element.clientWidth, offsetHeight: height = element.clientHeight } = element;
    const parent = element.parentElement!;
    const [box, outer] = [element.getBoundingClientRect(), parent.getBoundingClientRect()];
    const {
      offsetLeft: left = (box.left + box.right - outer.left - outer.right + parent.offsetWidth - width) / 2,
      offsetTop: top = (box.top + box.bottom - outer.top - outer.bottom + parent.offsetHeight - height) / 2,
    } = element;
    return { left, top, width, height };
  }

  function measureText(element: HTMLElement, givenWidth: number) {
    const copy = element.cloneNode(true) as HTMLElement;
    copy.style.cssText +=
      'position:fixed;margin:0;padding:0;border:0;height:auto;min-height:0;max-height:none;min-width:0;max-width:none';
    const measure = (width: string) => {
      copy.style.width = width;
      return { width: copy.getBoundingClientRect().width, height: copy.offsetHeight };
    };
    root.append(copy);
    const sizes = { natural: measure('max-content'), given: measure(`${givenWidth}px`) };
    copy.remove();
    return sizes;
  }

  function read(element: HTMLElement): Seen {
    const computed = element.computedStyleMap();
    const style = Object.fromEntries(properties.map((name) => [name, String(computed.get(name))]));
    const words = (element.textContent ?? '').slice(0, 20);
    const seen: Seen = { ...boxOf(element), drawnBy: drawnBy(element), words, style, children: [] };
    if (style.display === 'none') return seen;

    const padding = (one: string, other: string) => parseFloat(style[`padding-${one}`]!) + parseFloat(style[`padding-${other}`]!);
    const across = padding('left', 'right');
    // Phones draw switches of their own.
    const isSwitch = element.querySelector(':scope > [type=checkbox]') !== null;
    if (element.hasAttribute('dir') && !element.matches('input, textarea')) {
      seen.content = measureText(element, parseFloat(getComputedStyle(element).width) - across);
    } else if (style.display === 'flex' && !isSwitch) {
      seen.children = ([...element.children] as HTMLElement[]).map(read);
    } else {
      const size = { width: element.clientWidth - across, height: element.clientHeight - padding('top', 'bottom') };
      seen.content = { natural: size, given: size };
    }
    return seen;
  }
  return read(root);
}
