/*
 * Shows a card for each country with its areas as chips, three to a row. The loaded reply is read
 * into plain names and addresses, LoadFrame passes these to the list, and a tap on a chip opens
 * 'destinationLines' with that area's name and url as its params.
 */
import { Scroll } from '../../components/base/Scroll';
import { Card } from '../../components/cards/Card';
import { Chips } from '../../components/forms/Chips';
import { LoadFrame } from '../../components/states/LoadFrame';
import { TestLineBaseUrl } from '../../core/api/hosts';
import { AllDestinaction } from '../../core/api/mainPaths';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { asRecords, asText, type Json } from '../../core/util/read';

/** A country or region, and its areas with the addresses of their lists. */
type Country = { name: string; areas: { name: string; url: string }[] };

const readCountries = ({ data }: Json): Country[] =>
  asRecords(data).map(({ country_name, child }) => ({
    name: asText(country_name),
    areas: asRecords(child).map(({ area_name, url }) => ({ name: asText(area_name), url: asText(url) })),
  }));

export const AreasScreen = defineScreen({
  model: (context) => {
    const countries = new Loader(context, {
      ask: (api) => api.get(TestLineBaseUrl + AllDestinaction),
      read: readCountries,
    });
    // load is handed over as a bare function, to be called later without its loader.
    return { countries, start: countries.load };
  },
  view: ({ model }) => (
    <LoadFrame loader={model.countries} title="全部目的地">
      {(countries) => (
        <Scroll>
          {countries.map((country, index) => (
            <Country key={index} country={country} />
          ))}
        </Scroll>
      )}
    </LoadFrame>
  ),
});

/**
 * Shares its name with the type above, which TypeScript allows because types and values are kept
 * apart. A chip's value is its position in areas, so two areas of the same name still open their
 * own address.
 */
function Country({ country: { name, areas } }: { country: Country }) {
  const navigator = useNavigator();
  return (
    <Card title={name}>
      <Chips
        columns={3}
        options={areas.map((area, index) => ({ value: index, name: area.name }))}
        onPress={(index) => navigator.push('destinationLines', areas[index])}
      />
    </Card>
  );
}
