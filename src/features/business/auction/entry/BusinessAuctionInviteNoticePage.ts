/*
 * Shows the invitation letter on a page of its own, with the text filled in by writeInvitation.
 * Its one button opens the page where banknotes are changed into chips, and then closes this one.
 */
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { writeInvitation } from './invitation';

/** The letter that invites to an auction, as soon as it has come. */
export class BusinessAuctionInviteNoticePage extends PageBase {
  override readonly viewName = 'JingPai_YQTCUI';
  protected override _asset = ['shangwubu_jp', 'shangwubu_jpwp'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );

  protected override onOpen(): void {
    writeInvitation(this.view);
    this.scope.tap(this.view.btn_go, this.go);
  }

  private go(): void {
    this.openOtherPage(PageId.BUSINESS_AUCTION_CMDH_PAGE);
    this.close();
  }
}
