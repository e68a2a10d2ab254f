import { makeModel } from '../../core/util/makeModel';
import { asRegion, regionLevels, type LevelNumber, type Region, type Regions } from './regionLevels';

type Options = Partial<Record<keyof Regions, unknown>> & {
  /** 1 to 3 levels; 0 for all four. */
  maxLevel?: number;
  onAddressSelected?: (regions: Regions) => void;
};

/** A place chosen level by level. Each choice empties the levels below it. */
export class RegionSelection {
  province: Region = {};
  city: Region = {};
  area: Region = {};
  town: Region = {};
  page: LevelNumber = 0;

  constructor(private readonly options: Options) {
    makeModel(this);
    this.province = asRegion(options.province);
    this.city = asRegion(options.city);
    this.area = asRegion(options.area);
    this.town = asRegion(options.town);
  }

  get chosen(): Region[] {
    return regionLevels.map(({ name }) => this[name]);
  }

  /** Each open level with its label; a level opens with the choice above it. */
  get tabs(): string[] {
    const closed = this.chosen.findIndex((_, level) => level > 0 && !this.chosen[level - 1]?.id);
    const open = this.chosen.slice(0, closed < 0 ? this.depth : Math.min(closed, this.depth));
    return open.map(({ name }) => name ?? '请选择');
  }

  show(page: number): void {
    this.page = page as LevelNumber;
  }

  choose(region: Region): void {
    regionLevels.slice(this.page).forEach(({ name }, below) => {
      this[name] = below === 0 ? region : {};
    });
    if (this.page + 1 < this.depth) this.show(this.page + 1);
    else this.finish();
  }

  /** Some places have no areas or towns: the choice ends above them. */
  finish(): void {
    const { province, city, area, town } = this;
    this.options.onAddressSelected?.({ province, city, area, town });
  }

  private get depth(): number {
    const { maxLevel = 0 } = this.options;
    return maxLevel >= 1 && maxLevel <= 3 ? maxLevel : 4;
  }
}
