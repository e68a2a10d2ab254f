/*
 * Holds the picked region until the member saves it. `choose` closes the sheet and stores the
 * names, `text` joins them for display, and `save` hands them to the shared `SavedExit`.
 */
import type { Regions } from '../../../components/regions/regionLevels';
import { LunvikShopBaseUrl } from '../../../core/api/hosts';
import { MemberEdit } from '../../../core/api/shopPaths';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import type { SavedExit } from '../SavedExit';
import { saved } from './TextEditor';

type Names = { province?: string; city?: string; district?: string };

/**
 * Used when the sheet confirms with an empty province name.
 */
const capital: Names = { province: '北京市', city: '北京市市辖区', district: '东城区' };

export class RegionEditor {
  modalVisible = false;
  chosen: Names = {};

  constructor(
    readonly exit: SavedExit,
    private readonly HUD: ScreenContext['HUD'],
  ) {
    makeModel(this);
  }

  /**
   * Without a province there is no text. The capital above reads 北京市北京市市辖区东城区.
   */
  get text(): string {
    const { province, city = '', district = '' } = this.chosen;
    return province ? province + city + district : '';
  }

  show(visible: boolean): void {
    this.modalVisible = visible;
  }

  choose({ province, city, area }: Regions): void {
    this.show(false);
    this.chosen = province.name === '' ? capital : { province: province.name, city: city.name, district: area.name };
  }

  async save(): Promise<void> {
    // Stops before the request, so the page stays open for a choice.
    if (!this.chosen.province) return this.HUD.showOnTop('请选择地区');
    await this.exit.save(LunvikShopBaseUrl + MemberEdit, { adress: this.chosen }, saved);
  }
}
