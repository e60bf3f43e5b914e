/*
 * Sets out a level in which twelve coins are given away among the people, animals and things of a
 * two-storey house. The house is drawn first, then comes the list of what stands in it, then what
 * each one takes, says and hints. These parts meet by name: a thing, its entry in `items`, its
 * voice and the speaker in `lines` share a key, so a renamed key has to change in each place. The
 * storey heights are shared too, by the picture, the things and the places where items lie.
 */
import { Level4004 } from "../../game/subLevelCode4/Level4004";
import { cheer, dance, doll, type Face, halfOf, inTwoHands, laugh, nod, posing, shake } from "../kit/figures";
import { flat } from "../kit/flat";
import { fading, glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { onCord } from "../kit/onCord";
import { box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import {
	bathtub,
	board,
	bush,
	curtain,
	door,
	fishBowl,
	piggyBank,
	toilet,
	washingMachine,
	windowFrame,
} from "../kit/things";
import { officialHat } from "../kit/things/court";
import { goldfish } from "../kit/things/goldfish";
import { roofSky } from "../kit/things/roofSky";
import { worn } from "../kit/worn";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { area, thing } from "../scene/thing";

/**
 * Two vertical counts are in use below. Places of things grow upwards from the middle of the
 * house, while inside a picture y grows downwards from its top edge. `HALF - y` turns the first
 * into the second.
 */
export default level(Level4004, () => {
	/** The house is cut open: two floors, one above the other. */
	const HALF = 1150;
	// The upper floor, drawn at 1150 - 236 = 914. People and furniture up there are placed from
	// this number and move with it. The shelf and the two things on it are not: they have plain
	// heights of 20 and 30 and need their own change.
	const UPPER = 236;
	// 602, where the roof ends below; the picture has it at 548. The cat is placed at 602 + 139 =
	// 741, which is 409 in the picture and so on the ridge board, drawn from 396 to 414.
	const ROOF = UPPER + 366;
	// The lower floor, drawn at 1150 + 685 = 1835. The value is negative, so `HALF - LOWER` adds.
	// The wall stripes between the floors are 236 + 685 - 26 = 895 long: they start at 940 and end
	// exactly at 1835.
	const LOWER = -685;
	/** What is seen first is the lower floor alone. */
	const OPENS = -300;
	// One long string of markup, in which whatever is joined later is painted over what came
	// before. At 900 by 2300 its middle is the zero that heights are counted from. `floor` puts
	// its shadow first, starting 30 below the top of boards that are 34 deep, so the boards hide
	// its upper edge and no gap shows.
	const house = picture("doll house", 900, 2 * HALF, () => {
		// Boards with their ends towards us, and their shadow on what is below them.
		const floor = (y: number) =>
			fading(
				[
					[0, "#2c3a24"],
					[1, "#8fb07a"],
				],
				(fill) => faint(0.34, box(0, y + 30, 900, 46, fill)),
			) +
			box(0, y, 900, 34, "#8a4f2a") +
			box(0, y, 900, 22, "#c98550") +
			box(0, y, 900, 8, "#f0bd85") +
			times(12, (i) => box(i * 78 + 10, y + 8, 4, 14, "#a5663a"));
		// The upper wall and its stripes run from the very top; sky and roof come later and cover
		// what sticks out above. Odd rows of tiles are shifted by 30, half the distance between
		// two tiles, so the joints don't line up. The lowest row has its centres at 548 - 122 +
		// 120 = 546 and reaches down to 568. The eaves board, from 554 to 570, hides those round
		// ends and therefore has to be painted last.
		return (
			box(0, 0, 900, 2 * HALF, "#9fc08c") +
			box(0, 0, 900, HALF - UPPER, "#8fae80") +
			times(10, (i) => box(i * 90 + 30, 0, 14, HALF - UPPER, "#86a577")) +
			floor(HALF - UPPER) +
			times(10, (i) => box(i * 90 + 30, HALF + 26 - UPPER, 14, UPPER - LOWER - 26, "#93b680")) +
			floor(HALF - LOWER) +
			fading(
				[
					[0, "#8fc878"],
					[1, "#b9e09a"],
				],
				(fill) => box(0, HALF + 26 - LOWER, 900, 600, fill),
			) +
			box(0, HALF + 26 - LOWER, 900, 12, "#6fa862") +
			// The lamps' light on the walls.
			glow(450, HALF - LOWER - 560, 430, 400, "#fff0b8", 0.75) +
			glow(340, HALF - UPPER - 246, 330, 170, "#ffdf9a", 0.6) +
			// A garden before the house.
			times(7, (i) =>
				hang(
					bush({
						width: 150,
						height: 84,
						color: i % 2 ? "#7cbf6a" : "#6fb05f",
						flowers: i % 3 ? "#ff9fb0" : "#ffe08a",
					}),
					60 + i * 132,
					HALF + 94 - LOWER + (i % 2) * 12,
				),
			) +
			markup(roofSky(HALF - ROOF - 150)) +
			box(0, HALF - ROOF - 140, 900, 148, "#a9473a") +
			box(0, HALF - ROOF - 152, 900, 18, "#7d3327", 6) +
			times(5, (row) =>
				times(16, (i) =>
					oval(
						i * 60 + (row % 2) * 30,
						HALF - ROOF - 122 + row * 30,
						29,
						22,
						row % 2 ? "#cf6650" : "#c45a47",
					),
				),
			) +
			// Its eaves throw their shadow on the upper floor.
			fading(
				[
					[0, "#5f7f96"],
					[1, "#8fae80"],
				],
				(fill) => faint(0.7, box(0, HALF - ROOF + 20, 900, 74, fill)),
			) +
			box(0, HALF - ROOF + 6, 900, 16, "#7d3327")
		);
	});
	/** Of the gallery: from there one sees who has money. */
	const railing = picture(
		"railing",
		900,
		84,
		() =>
			times(
				23,
				(i) => box(10 + i * 40, 10, 10, 70, "#c98550", 4) + box(10 + i * 40, 10, 4, 70, "#e9b27c", 2),
			) +
			box(0, 0, 900, 16, "#8a4f2a", 7) +
			box(0, 0, 900, 7, "#d9965c", 4),
	);
	// Draws the bathing girl in one state; `improves` gets the cold one and the warm one. Both
	// have the same size, with girl, ribbon and tub at the same spots, so she doesn't jump when
	// one replaces the other. The tub follows the girl to hide her lower half, and `extra` is
	// joined last to lie over both.
	const bath = (name: string, face: Face, extra: () => string) =>
		picture(
			name,
			190,
			230,
			() =>
				hang(halfOf(`girl in the ${name}`, doll("girl", { clothes: "trunks", face })), 95, 99, 0.68) +
				hang(icon("ribbon", 56), 62, 26) +
				hang(bathtub({ width: 370, height: 250 }), 95, 168, 0.5) +
				extra(),
		);
	/** It is stuffed to the top, and chokes on a fork; a new one has it all clean in no time. */
	const dishwasher = (isNew: boolean) =>
		picture(
			`dishwasher ${isNew ? "new" : "choked"}`,
			112,
			124,
			() =>
				(isNew
					? ""
					: oval(38, 18, 30, 8, "#e6ebf2") +
						oval(72, 14, 30, 8, "#ffffff") +
						oval(72, 13, 17, 4, "#d9a45a") +
						line("M24 24L12 2M16 22L5 4", "#8d97a6", 5)) +
				box(4, 18, 104, 104, isNew ? "#ffffff" : "#cfcabd", 10) +
				box(4, 18, 104, 22, isNew ? "#8fd3e8" : "#b3ab98", 8) +
				[18, 34, 50].map((x) => disc(x, 29, 5, isNew ? "#ffffff" : "#7d7462")).join("") +
				box(72, 24, 26, 10, isNew ? "#3f7f8f" : "#5a5244", 4) +
				box(14, 48, 84, 64, isNew ? "#bfe9f7" : "#7b7a6c", 8) +
				times(4, (i) => {
					// Four plates at 29, 47, 65 and 83. Clean ones reach 9 to each side and just
					// touch; dirty ones reach 10, overlap by 2 and look crammed. The outermost
					// stay inside the glass, which goes from 14 to 98.
					const x = 29 + i * 18;
					return isNew
						? oval(x, 82, 9, 24, "#ffffff") + oval(x, 82, 5, 16, "#dff3fb")
						: oval(x, 84, 10, 22, "#d6cfbd") + oval(x + 2, 90, 5, 9, "#9a6b35");
				}) +
				(isNew
					? line("M22 60L34 54M88 96l8 -6", "#ffffff", 5) + hang(icon("sparkles", 40), 92, 54)
					: shape("M10 106Q22 94 34 106Q46 96 56 108Q70 98 80 110Q96 104 102 118Q60 126 8 120z", "#f4f7f2")),
		);
	// Used twice: as the look before the coin, and beneath the birds in the look after it. There
	// it hangs at 75, 95, the middle of a picture of its own size, so the frame stays where it
	// was.
	const openWindow = windowFrame({ width: 150, height: 190 });

	// `tokens` deals out twelve coins, and twelve entries of `items` take one: eleven receivers,
	// of whom the father takes two, under `ba_ba` and `ba_ba 2`. Whoever adds or drops a receiver
	// has to keep the counts equal. A key with `>` is for a tool brought to someone, as the hammer
	// to the grandmother. Plain text in `says` names no one and goes with `speaker`; pairs name
	// who talks. The keys of `lines` are numbers with gaps, so the order they are written in has
	// no meaning.
	return {
		row: {
			configId: 4004,
			levelName: "压岁钱不够分",
			title: "十二枚压岁钱，全家都来要！\n千万别给妈妈保管",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4004, {
			lifts: true,
			place: house,
			opensAt: [0, OPENS],
			// Later entries lie over earlier ones, so each door and the curtain follow what they
			// hide, and the railing follows those behind it. The doors, 300 high, are placed at
			// UPPER + 150, by their middle, whereas bath and toilet are placed at UPPER itself. An
			// empty name marks decoration without an entry in `items`. The piggy bank is such a
			// picture; two equal areas over it do the catching, `at nai_nai` on the grandmother's
			// behalf and `cun_qian_guan` for the bank.
			things: () => [
				// The only one who wants no money.
				area("yan_cong", 227, ROOF + 205, 100, 120),
				animal("mao", "black-cat", { size: 130, shadow: false }).at(-200, ROOF + 139),
				improves(
					"yu_chi",
					bath(
						"cold bath",
						"scared",
						() => hang(icon("snowflake", 46), 162, 44) + hang(icon("snowflake", 32), 26, 66),
					),
					bath(
						"duck bath",
						"happy",
						() => hang(icon("duck", 70), 150, 130) + hang(icon("bubbles", 90), 40, 120),
					),
				).at(-275, UPPER),
				thing("yu_chi_men", door({ width: 190, height: 300 })).at(-275, UPPER + 150),
				improves("ma_tong", toilet(), toilet({ open: true }))
					.scaled(0.8)
					.at(-95, UPPER),
				thing("ma_tong_men", door({ width: 150, height: 300, color: "#7fb6a8" })).at(-95, UPPER + 150),
				improves(
					"chuang_hu",
					openWindow,
					picture(
						"window with birds",
						150,
						190,
						() =>
							hang(openWindow, 75, 95) + hang(icon("bird", 70), 50, 150) + hang(icon("dove", 70), 105, 60),
					),
				).at(75, UPPER + 110),
				[-185, -8].map((x) => thing("deng_long", icon("red-paper-lantern", 100)).at(x, UPPER + 352)),
				thing("chuang_lian", curtain({ width: 190, height: 220, lit: true })).at(75, UPPER + 215),
				person(
					"cai_shen",
					"old-man",
					{ clothes: "robe", top: "gold", trim: "red", hat: officialHat },
					{
						idle: posing(
							{ handL: [118, 116], handR: [66, 44], lean: 14, head: 10, legR: 12 },
							{ watches: "down left", mouth: "smile" },
						),
						idle2: cheer({ thing: icon("money-bag", 100) }),
					},
				)
					.at(206, UPPER)
					.scaled(0.62),
				thing(
					"",
					picture("thread", 6, 140, () => line("M3 0V140", "#ffffff", 4)),
				).at(300, UPPER + 300),
				animal(
					"zhi_zhu",
					"spider",
					{ size: 120, shadow: false, hand: [0, -0.55] },
					{
						idle2: shake({ speed: 2, thing: icon("rock", 90) }),
						idle3: dance({ thing: icon("sports-medal", 50) }),
					},
				).at(300, UPPER + 156),
				thing("", railing).at(0, UPPER + 36),
				thing("", board({ width: 190 })).at(270, 20),

				improves("yu", fishBowl(icon("fish", 50)), fishBowl(goldfish(68))).at(314, 30),
				improves("xi_wan_ji", dishwasher(false), dishwasher(true)).at(220, 30),
				// Their cords begin at the ceiling.
				[
					[-290, 130, 151],
					[-160, 100, 110],
				].map(([x, size, long]) =>
					thing("deng_long", onCord(icon("red-paper-lantern", size), long)).at(x, UPPER - 32 - long / 2),
				),
				person(
					"ba_ba",
					"man",
					{ clothes: "tshirt", top: "teal" },
					{
						idle: posing(
							{ handL: [50, 60], handR: [150, 84], lean: -10, head: -4 },
							{ watches: "right", face: "sly" },
						),
						idle2: nod({ thing: icon("coin", 70) }),
						idle3: cheer({ thing: icon("money-bag", 90) }),
					},
				)
					.at(-290, LOWER + 10)
					.scaled(1.1),
				improves(
					"xi_yi_ji",
					worn(washingMachine({ width: 130, height: 160 }), "broken"),
					washingMachine({ width: 140, height: 180, color: "#ff9db8" }),
				)
					.at(-290, LOWER - 6)
					.scaled(1.16),
				// She is behind him already.
				person(
					"ma_ma",
					"woman",
					{ clothes: "apron", top: "yellow" },
					{
						idle: posing(
							{ handL: [120, 110], handR: [72, 42], lean: 7, head: 14 },
							{ watches: "down left", face: "sly", carries: true },
						),
					},
				)
					.at(224, LOWER + 22)
					.scaled(1.66),
				person(
					"er_zi",
					"boy",
					{
						clothes: "trunks",
						top: "white",
						bottom: "sky",
						holds: inTwoHands(icon("red-envelope", 150), 0.38, 0.1),
					},
					{
						idle: posing({ lean: 8, head: -6 }, { watches: "up right", face: "fearful" }),
						idle2: posing({ lean: -4, head: 6 }, { face: "laughing" }),
					},
					{ xin_yi: { clothes: "robe", top: "red", bottom: "gold", trim: "gold" } },
				)
					.at(-64, LOWER - 14)
					.scaled(1.02),
				person(
					"nai_nai",
					"old-woman",
					{ clothes: "tunic", top: "purple" },
					{
						idle: posing({ handL: [150, 112], handR: [70, 40], lean: 12 }, { looks: "left", face: "cross" }),
						idle2: nod({ thing: icon("hammer", 120), face: "straining" }),
						idle3: laugh(),
					},
				)
					.at(270, LOWER - 10)
					.scaled(1.04),
				thing("", piggyBank()).at(-318, LOWER + 232),
				// It is hers: whatever opens it, or belongs into it, may come here as well. A coin is held above the finger.
				area("at nai_nai", -318, LOWER + 248, 124, 136),
				area("cun_qian_guan", -318, LOWER + 248, 124, 136),
			],
			tokens: tokens("coin", icon("coin", 92), 12),
			speaker: "er_zi",
			items: {
				yu: { hint: "金币给右边架子上的小鱼", says: "它一口把硬币吞了！……变成金鱼了！" },
				xi_yi_ji: { hint: "金币给左边裂开的洗衣机，换台新的", says: "新洗衣机！终于不吃袜子了。" },
				xi_wan_ji: { hint: "金币给架子上堵住的洗碗机，换台新的", says: "新洗碗机！以后轮到它说“等一下”。" },
				chuang_hu: { hint: "点开二楼的窗帘，再给窗户一枚金币", says: "小鸟来拜年了！嘴比我还甜。" },
				er_zi: { hint: "金币给拿红包的男孩，犒劳自己", says: "新衣服！给自己花，不心疼。" },
				ma_tong: { hint: "点开二楼的绿门，再给马桶一枚金币", says: "马桶盖会自己开了，好有礼貌！" },
				yu_chi: {
					hint: "点开二楼的棕门，再给洗澡的女孩一枚金币",
					says: [["yu_chi", "热水来了！哥，门关一下！"]],
				},
				cai_shen: {
					hint: "金币给二楼戴官帽的财神，拜个年",
					says: [["cai_shen", "给我钱？两千年了，头一回！"]],
				},
				zhi_zhu: {
					hint: "二楼的石头给蜘蛛练练，再给它一枚金币",
					says: [["zhi_zhu", "八条胳膊，十六块肌肉！"]],
				},
				nai_nai: {
					onto: ["nai_nai", "at nai_nai"],
					lands: { at: [-316, LOWER + 296], size: 60, look: "coin" },
					hint: "二楼的锤子给奶奶，再给她一枚金币",
					says: [["nai_nai", "攒了五十年，\n就缺你啦！"]],
				},
				ba_ba: { says: [["ba_ba", "借一枚！……再借一枚，别告诉你妈。"]] },
				"ba_ba 2": { hint: "给爸爸两枚金币，别告诉妈妈", says: [["ba_ba", "再借一枚！私房钱凑成一对了。"]] },
				cun_qian_guan: {},
				chuang_lian: { by: "tap" },
				ma_tong_men: { by: "tap" },
				yu_chi_men: { by: "tap" },
				"shi_tou>zhi_zhu": { look: "rock", at: [302, UPPER + 38], says: [["zhi_zhu", "一、二、三……换腿！"]] },
				"chui_zi>nai_nai": {
					onto: ["nai_nai", "at nai_nai"],
					look: flat(icon("hammer", 110), -20),
					held: icon("hammer", 100),
					at: [96, UPPER + 15],
					says: [["nai_nai", "咣！……\n底下有盖子。"]],
				},
			},
			voices: {
				er_zi: "boy",
				ba_ba: "man",
				ma_ma: "woman",
				nai_nai: "oldWoman",
				yu_chi: "girl",
				cai_shen: "oldMan",
				zhi_zhu: "monster",
				mao: "animal",
			},
			lines: {
				1: ["er_zi", "压岁钱十二枚！先别让妈妈看见。"],
				14: ["ma_ma", "妈妈帮你存……哎，手怎么缩回去了？"],
				15: ["er_zi", "窗帘还没拉开呢。"],
				24: ["er_zi", "门还关着呢！钱给谁呀？"],
				16: ["zhi_zhu", "八条腿都没力气，先让我练练。"],
				17: ["nai_nai", "罐子\n打不开！"],
				25: ["nai_nai", "石头？我抱都抱不动！"],
				26: ["ba_ba", "别砸！这存钱罐是奶奶的！"],
				22: ["mao", "喵。烟囱只收圣诞礼物。"],
				21: ["mao", "喵。我有九条命，不缺钱。"],
				23: ["cai_shen", "灯笼够红了，不用再给红包！"],
				20: ["ma_ma", "压岁钱呢？……明年我提前来收。"],
			},
		}),
	};
});
