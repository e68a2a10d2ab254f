/*
 * Runs the claim of a card whose record lives in the loader passed in. A press goes to claimCard,
 * which shows the question about upgrading, a toast, or sends the claim. Once it is taken, the
 * loaded record is changed here, so that the button's title follows without another request.
 */
import type { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Claim, ClaimNeeds } from '../shared/Claim';
import type { RightAction } from '../shared/RightPage';
import { cardType, claimState } from './travelCards';
import { isClaimed, travelClaim } from './travelClaim';

/**
 * Indexed by `give`: 1 gives 已领取, and a number outside 0 to 2 falls back to the first title.
 */
const titles = ['会员免费领取', '已领取', '等待发放'];

/** The claim of the partner's annual card: for holders of a paid card, once. Others are shown the way to one. */
export class PartnerClaimModel<Right extends { give: number }> {
  asksToUpgrade = false;
  private readonly claim: Claim;

  constructor(
    private readonly needs: ClaimNeeds & Pick<ScreenContext, 'navigator'>,
    readonly right: Loader<Right>,
    readonly isCard: number,
  ) {
    makeModel(this);
    this.claim = travelClaim(needs, right, cardType.parks, this.onTaken);
  }

  load(): void {
    void this.right.load();
  }

  actionOf({ give }: Right): RightAction {
    return { title: titles[give] ?? titles[0]!, busy: this.claim.busy, onPress: this.claimCard };
  }

  claimCard(): void {
    // Without a loaded record `give` is NaN, which equals no state.
    const give = this.right.value?.give ?? NaN;
    // The card is checked first, so a member without a paid one gets the question whatever `give`
    // says.
    if (this.isCard <= 0) this.toggleQuestion();
    else if (isClaimed(give)) this.needs.HUD.showOnTop(`您已经领取过了${give === claimState.waiting ? ',请等待发放' : ''}`);
    else void this.claim.take();
  }

  toggleQuestion(): void {
    this.asksToUpgrade = !this.asksToUpgrade;
  }

  upgrade(): void {
    // Toggling closes the question only if it is open, so call this from there.
    this.toggleQuestion();
    this.needs.navigator.push('newMemberCard');
  }

  openDetails(): void {
    this.needs.navigator.push('rudOvuVadCardDetail', { isCard: this.isCard });
  }

  private onTaken(): void {
    const { value } = this.right;
    // A record that already counts as claimed is left alone, so that waiting does not overwrite a
    // later state. The copy keeps the other fields.
    if (value && !isClaimed(value.give)) this.right.set({ ...value, give: claimState.waiting });
  }
}
