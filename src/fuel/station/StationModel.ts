import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { OilDetail } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Id } from '../../core/util/read';
import { readStationDetail, type FuelGrade, type FuelGun, type FuelKind, type GasStationDetail } from './stationDetail';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;
type Params = { id: Id; itemId: Id; oilNameId: Id; oilNumberName: string };

/** What to fill up, and at which pump. */
export class StationModel {
  readonly station: Loader<GasStationDetail>;
  kind: FuelKind | undefined = undefined;
  grade: FuelGrade | undefined = undefined;
  /** Only the member knows where the car stands. */
  gun: FuelGun | undefined = undefined;

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    makeModel(this);
    const { id, oilNameId: type, oilNumberName: name } = params;
    this.station = new Loader(needs, {
      ask: (api) => api.post(LunvikShopBaseUrl + OilDetail, { id, type, name }),
      read: ({ data }) => this.open(readStationDetail(data)),
      member: true,
    });
  }

  load(): void {
    void this.station.load();
  }

  chooseKind(kind: FuelKind): void {
    this.kind = kind;
    this.chooseGrade(kind.grades[0]);
  }

  /** The car stays where it is, if that pump has the other fuel too. */
  chooseGrade(grade: FuelGrade | undefined): void {
    this.grade = grade;
    this.gun = grade?.tool.find(({ id }) => id === this.gun?.id);
  }

  chooseGun(gun: FuelGun): void {
    this.gun = gun;
  }

  confirm(): void {
    const { HUD, navigator } = this.needs;
    const { kind, grade, gun, params } = this;
    const station = this.station.value;
    if (!station || !kind || !grade || !gun) return HUD.show('请选择枪号');
    navigator.push('oilInputMoneyPage', {
      id: params.id,
      oilId: kind.id,
      oilNumberId: grade.id,
      oilGunID: gun.id,
      price: station.price,
      itemId: params.itemId,
      info: station.info,
      itemInfo: grade.record,
    });
  }

  private open(station: GasStationDetail): GasStationDetail {
    this.kind = chosenOf(station.kinds, this.kind);
    this.chooseGrade(this.kind && chosenOf(this.kind.grades, this.grade));
    return station;
  }
}

/** What was chosen before a login ran out stays; else the station's own proposal. */
const chosenOf = <Option extends FuelKind | FuelGrade>(options: readonly Option[], before: Option | undefined) =>
  options.find(({ id }) => id === before?.id) ?? options.findLast(({ isFirst }) => isFirst);
