import { DAY, now } from '../../game/clock';
import { found } from '../../game/found';

const BUILDINGS = 15;

/** A grown company still sees what the first weeks bring. */
const GROWN = 9 * DAY;

// A new company has a little money, a grown one every house and plenty of money.
found(({ data }, isGrown) => {
  data.SetRegTime(now() - (isGrown ? GROWN : 0));
  data.SetCompanyLv(isGrown ? 30 : 1);
  data.SetCompanyScale(isGrown ? 8 : 1);
  data.SetDiamond(isGrown ? 50_000 : 100);
  data.SetDollar(isGrown ? 8_000_000 : 2_000);
  data.SetBanknote(isGrown ? 20_000_000 : 10_000);
  for (let type = 0; type < BUILDINGS; type++) data.SetbuildLv(type, isGrown ? 20 : 0);
});
