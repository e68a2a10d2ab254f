/*
 * Builds a loader that asks for the member's card and turns the reply into four plain texts. Each
 * call makes a new loader, so two screens do not share a loaded value.
 */
import { BaseUrl } from '../../core/api/hosts';
import { MangerCardUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asText } from '../../core/util/read';

/** The card that the member holds now. */
export const ownCard = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.post(BaseUrl + MangerCardUrl),
    // levelData is the date text that the card page shows as the end of validity.
    read: ({ levelText, cardNumber, cardImg, levelData }) => ({
      level: asText(levelText),
      number: asText(cardNumber),
      picture: asText(cardImg),
      validUntil: asText(levelData),
    }),
    member: true,
    renews: true,
  });
