/*
 * Keeps the turned positions of three dependent wheels and derives the names on them from a nested
 * table. Each turn changes the positions first, then reads the derived columns to report the
 * chosen names.
 */
import { makeModel } from '../../core/util/makeModel';

type Area = { name: string };
type City = { name: string; Area: Area[] };
type Province = { name: string; City: City[] };
export type RegionTable = { China: { Province: Province[] } };

export type AreaReport = (text: string, provinceName: string, cityName: string, areaName: string) => void;

/** Three wheels over one table of places; turning one sets those after it to their first entry. */
export class AreaWheels {
  turned = [0, 0, 0];

  constructor(
    private readonly table: RegionTable,
    private readonly report: AreaReport,
  ) {
    makeModel(this);
  }

  get columns(): string[][] {
    const [province = 0, city = 0] = this.turned;
    const provinces = this.table.China.Province;
    // A province or city that is not there gives an empty column instead of an error.
    const cities = provinces[province]?.City ?? [];
    const areas = cities[city]?.Area ?? [];
    return [provinces, cities, areas].map((places) => places.map(({ name }) => name));
  }

  turn(wheel: number, index: number): void {
    // With [0, 0, 1], turning wheel 1 to 1 gives [0, 1, 0].
    this.turned = this.turned.map((old, place) => (place < wheel ? old : place === wheel ? index : 0));
    // Must follow the assignment, as columns depends on turned. An empty column reports an empty
    // name.
    const [province = '', city = '', area = ''] = this.columns.map((names, place) => names[this.turned[place]!] ?? '');
    this.report([province, city, area].join(' '), province, city, area);
  }
}
