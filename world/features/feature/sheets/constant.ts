import { type Key, type RowOf, sheet } from '../../../game/sheet';

/** Item ids in a value, which is mostly a pair of an item and its count. */
const itemsIn = (value = ''): Key[] => [...value.matchAll(/(\d{8,9})_\d{1,6}\b/g)].map(([, id]) => Number(id));

/** Numbered limits, costs and times. A list is parted by "#", a pair by "_"; goods are pairs of id and count. */
export default sheet<RowOf<'constant'>>(
  [
    { id: 401, value: '50' }, // most friends
    { id: 402, value: '100' }, // most followers
    { id: 403, value: '50' }, // longest black list
    { id: 901, value: '4' }, // VIP level from which gifts are bought with money
    { id: 1201, value: '20' }, // level up to which the first rename is free
    { id: 1301, value: '10' }, // floors that a tower shows at least
    { id: 1501, value: '6' }, // stamina of one exploration
    { id: 1502, value: '500' }, // highest stamina
    { id: 1801, value: '20' }, // applications that a clan keeps
    { id: 1804, value: '10100001_500' }, // a clan's new name
    { id: 1805, value: '500' }, // jade for a new name
    { id: 1807, value: '100' }, // clans from which a server counts as crowded
    { id: 1809, value: '5' }, // clans that one can apply to at a time
    { id: 1813, value: '3' }, // openings of the clan's forest in a week
    { id: 1816, value: '4' }, // beasts that a clan shows
    { id: 1818, value: '50' }, // entries of a clan's record
    { id: 1821, value: '12' }, // hours a fallen member rests
    { id: 1902, value: '3' }, // targets of the mirage
    { id: 1903, value: '10100001_50' }, // double award of the mirage
    { id: 2002, value: '1#1#1' }, // mazes of the tutorial
    { id: 2801, value: '10' }, // gratuities on one table
    { id: 2803, value: '30#5' }, // chance in %, and most troubles of the inn
    { id: 2806, value: '600' }, // seconds until a takeout order is late
    { id: 2807, value: '1200' }, // seconds until a takeout order is lost
    { id: 2808, value: '3600_14400' }, // seconds that a shout adds, and the most
    { id: 2809, value: '39600000_50400000' }, // meal time, ms of the day
    { id: 2811, value: '5' }, // copper draws of the inn
    { id: 2812, value: '1.2' }, // rise of the copper draw's price
    { id: 2813, value: '10000110' }, // quest that opens the inn's second grade
    { id: 3201, value: '10050021' }, // point after which fights run by themselves
    { id: 3202, value: '10050021' }, // point after which fights can be ended quickly
    { id: 3803, value: '10' }, // level from which partners are cultivated
    { id: 3901, value: '7' }, // day from which the fund can be bought
    { id: 4101, value: '15' }, // level that opens the double speed
    { id: 4102, value: '2' }, // VIP level that opens the double speed
    { id: 4103, value: '30' }, // level that opens the triple speed
    { id: 4104, value: '4' }, // VIP level that opens the triple speed
    { id: 4301, value: '30' }, // level below which a reset is free
    { id: 4302, value: '20_40' }, // levels between which a reset is offered
    { id: 4502, value: '7' }, // days of the daily draw
    { id: 4602, value: '3' }, // level of the trial points from which stars count
    { id: 4603, value: '10' }, // floor above which the box shows
    { id: 4801, value: '720' }, // minutes a day in the idle scene
    { id: 4802, value: '30' }, // minutes until the idle box can be opened
    { id: 5003, value: '50' }, // highest level of the pass
    { id: 5005, value: '10' }, // levels that the pass gives at once
    { id: 5503, value: '10100001_20#10100011_2000' }, // daily box of the lucky number
    { id: 5802, value: '5' }, // vitality of one cast
    { id: 5850, value: '10100001_20' }, // award of a new plant
    { id: 5911, value: '7200000' }, // length of a feast, ms
    { id: 6201, value: '100' }, // experience of one pass level
    { id: 6202, value: '60' }, // highest level of the bounty pass
    { id: 6203, value: '20' }, // jade for one pass level
    { id: 6204, value: '10' }, // levels that the high pass gives
    { id: 6301, value: '0.5' }, // unit of speed of arrows and prey
    { id: 6304, value: '5' }, // vitality of one hunt
    { id: 6403, value: '30' }, // seconds between two attacks
    { id: 6404, value: '0.05' }, // what each attack takes off the defence
    { id: 6601, value: '1' }, // openings of the daily share box that give its main awards
    { id: 6602, value: '10000030' }, // quest after which the game offers to share
    { id: 6603, value: '1' }, // the same for the weekly box
    { id: 6701, value: '20' }, // jade for a new weapon in the handbook
    { id: 6702, value: '50' }, // jade for a new divine weapon in the handbook
    { id: 6704, value: '32400011_1' }, // common forging
    { id: 6705, value: '32400012_1' }, // advanced forging
    { id: 6803, value: '60' }, // highest level of the open pass
    { id: 6805, value: '10' }, // levels that the open high pass gives
    { id: 7003, value: '10100001_50' }, // ends a breeding at once
    { id: 7004, value: '100' }, // jade for the gu mother's new name
    { id: 7005, value: '3' }, // partners to chat with in a day
    { id: 7013, value: '300' }, // gu that the bag holds
    { id: 7114, value: '5' }, // lines that a cooking shows
    { id: 7115, value: '10100001_30' }, // missing seasoning
    { id: 7122, value: '0.5' }, // metres of snowman for one contribution
    { id: 7124, value: '10' }, // metres of a new snowman
    { id: 7128, value: '0.5' }, // metres of tree for one contribution
    { id: 7130, value: '10' }, // metres of a new tree
    { id: 7201, value: '10100001_50#10100011_5000' }, // award of the first dish
    { id: 7202, value: '150' }, // steps within which a walk is noticed
    { id: 7401, value: '20#40#60#80#100' }, // activity points of the draws
    { id: 7410, value: '30#34#38#42#46#50' }, // levels that open the slots for devil stones
    { id: 7411, value: '4' }, // stones from which the deep mirage opens
    { id: 7412, value: '8' }, // stones from which the upper mirage opens
    { id: 7420, value: '10100001_100' }, // opens the resonance troughs
    { id: 7425, value: '200' }, // weapons that the bag holds
    { id: 7426, value: '1#2#3' }, // steps of the weapons' forging
    { id: 7430, value: '21600' }, // seconds a day as owner of a tier
    { id: 7440, value: '3600' }, // seconds between two boxes
    { id: 7454, value: '32500001_5#32500002_10' }, // award of joining a tournament
  ],
  { value: ({ value }) => [['item', itemsIn(value)]] },
);
