import type { HUD } from '../../core/overlay/HUD';

/** Messages of a form stand above it, clear of the keyboard. */
export function topToast(hud: HUD): (text: string) => void {
  return (text) => hud.show(text, 1.5, 'top');
}
