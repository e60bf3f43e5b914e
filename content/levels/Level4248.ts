/*
 * Sets up a bedroom after a pillow fight, to be tidied while two people get dressed. Things with
 * two looks, such as the bed, the chair, the window and the door, change in place, and clothes are
 * skins laid over the nightshirts of nan and nv. The hints tell the order: curtains first, then
 * clothes, then the window, and at last he himself is dragged out through it. The items refer to
 * things and skins by id, so ids have to agree between the two lists.
 */
import { Level4248 } from "../../game/subLevelCode4/Level4248";
import { combined } from "../kit/combined";
import { adore, doll, halfOf, point, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { palace } from "../kit/places";
import { at, box, disc, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, cupboard, door, drape, shutters, windowFrame } from "../kit/things";
import { emperorHat, officialHat } from "../kit/things/court";
import { hairpin } from "../kit/things/finery";
import { foldedQuilt, quilt } from "../kit/things/quilt";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { bubble, twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/**
 * The function gets no arguments and hands back the whole level; what it draws on the way is
 * shared between the scene and the tray.
 */
export default level(Level4248, () => {
	// One look for three uses: the robe in the tray, the skin yifu of nan, and the figure that
	// comes back at the window. The pattern is named although it is undefined, because his
	// nightshirt has stripes: a key that is there can replace them, where a missing one would
	// leave them on the robe.
	const PRINCE = { clothes: "robe", top: "purple", trim: "gold", pattern: undefined } as const;
	// Clears the dots of her nightshirt in the same way. It says nothing of shoes, so those stay a
	// matter of their own for the skin xiezi.
	const LADY = { clothes: "robe", top: "red", trim: "gold", pattern: undefined } as const;

	// Whole here, for the visitor to swing in the motion 4248_16. The torn one is built upon it,
	// with the rent in its middle and the feathers placed from there.
	const pillow = picture(
		"pillow",
		150,
		100,
		() =>
			shape("M12 10Q75 24 138 10Q128 50 138 90Q75 76 12 90Q22 50 12 10z", "#ffffff") +
			line("M30 30Q75 40 120 30M30 70Q75 60 120 70", "#d5dcea", 5),
	);
	/** It has lost the battle, and its feathers. */
	const burst = combined(
		pillow,
		[picture("rent", 60, 50, () => shape("M4 24L20 8L28 18L46 4L56 26L40 44L28 32L14 46z", "#8e97ad")), 0, 0],
		[icon("feather", 46), 26, 20],
		[icon("feather", 40), -34, 14],
	);
	// Multiplying and taking the remainder scatters the feathers, yet gives the same picture each
	// time. For i = 4 the corner is at 10 + 284 % 250 = 44 and 10 + 148 % 70 = 18, turned by 188 %
	// 90 = 8 degrees. The one farthest right, i = 7, starts at 257, so its 42 still fit into 300
	// before it is turned.
	const feathers = picture("feathers all over", 300, 120, () =>
		times(9, (i) =>
			at(10 + ((i * 71) % 250), 10 + ((i * 37) % 70), markup(icon("feather", 42)), 1, (i * 47) % 90),
		),
	);
	// Drawn upright with the back on the left. The fallen one is this very picture turned, so a
	// new size here needs new numbers there.
	const chair = picture(
		"chair",
		110,
		170,
		() =>
			box(8, 4, 14, 160, "#8f4a2c", 5) +
			box(88, 84, 14, 80, "#8f4a2c", 5) +
			box(4, 4, 76, 16, "#b5653f", 6) +
			box(14, 34, 62, 12, "#b5653f", 4) +
			box(4, 78, 102, 18, "#c97a4a", 6),
	);
	// A quarter turn sends a point x, y to 176 - y, 6 + x. The 110 by 170 of the chair therefore
	// cover 6 to 176 across and 6 to 116 down, which just fits into 180 by 120. Without the shift
	// by 176 it would lie outside on the left.
	const fallen = picture("chair that fell over", 180, 120, () => at(176, 6, markup(chair), 1, 90));
	/** White, with a blue flower and blue bands. */
	const porcelain = picture(
		"porcelain vase",
		92,
		116,
		() =>
			shape("M28 4H64L60 32Q92 46 86 78Q80 108 66 112H26Q12 108 6 78Q0 46 32 32z", "#f4f8fc") +
			shape("M60 32Q92 46 86 78Q80 108 66 112H54Q80 84 60 32z", "#d3e0ec") +
			line("M31 30H61M12 94Q46 104 80 94", "#2f67b5", 6) +
			line("M46 88V66M46 82Q34 82 30 74M46 78Q58 78 62 70", "#2f67b5", 4) +
			times(5, (i) => at(46, 58, disc(0, -9, 7, "#2f67b5"), 1, i * 72)) +
			disc(46, 58, 4, "#f4f8fc") +
			box(24, 0, 44, 9, "#2f67b5", 4),
	);
	// The frame spans -376 to 44 when placed at -166. The two drapes, each 200 wide at -268 and
	// -66, hang inside it and meet near -167 with a gap of 2.
	const posts = picture(
		"bedposts",
		420,
		560,
		() =>
			box(0, 0, 420, 26, "#8b3f2c", 8) +
			box(6, 20, 18, 540, "#a8533a", 6) +
			box(396, 20, 18, 540, "#a8533a", 6),
	);
	const heart = (size: number) => icon("red-heart", size);
	// As large as the closed shutters, 180 by 200, so that nothing jumps when the window opens.
	const garden = windowFrame({ width: 180, height: 200, view: "trees", style: "open" });
	/** He hasn't gone far. */
	const back = halfOf("prince at the window", doll("man", { ...PRINCE, hat: officialHat, face: "shy" }), 36);

	// Most items share their key with the thing or skin they change, but her robe is yifuNv,
	// because yifu is already his, while both figures call the skin yifu. The key guozi has no
	// look for the tray: it is nan himself, made draggable under that name. A plain string is said
	// by nan, the speaker, and her words need a pair that names nv. The chair rights itself when
	// pulled up, left or right.
	return {
		row: {
			configId: 4248,
			levelName: "枕头仗之后",
			title: "枕头仗打到天亮，皇上来了！\n收拾屋子和两个人",
			time: 180,
			tipType: "E",
		},
		card: { at: [-60, -130], width: 600 },
		...itemScene(Level4248, {
			place: palace({ only: [] }),
			isFixed: true,
			// Later things cover earlier ones, so both people come after the bed and before the
			// drapes that hide them. The figure hui_lai stands before the window in the list and
			// needs above(3) to come out in front of it. For nan and nv, acts is spread first so
			// that their own idle wins. The vase, 116 high at 70, reaches from 12 to 128 and so
			// stands on the cupboard, whose top is at 15, and the flowers, 90 high at 150, dip
			// into its neck.
			things: (acts) => [
				motto("早睡早起", "old"),
				thing("hui_lai", back).at(128, 333).scaled(0.5).above(3).hidden(),
				twoLooks("chuang_hu", shutters({ width: 180, height: 200 }), garden).at(128, 330),
				twoLooks(
					"men",
					door({ width: 180, height: 400, color: "#b4453a" }),
					door({ width: 180, height: 400, color: "#b4453a", open: true }),
				).at(290, 70),
				person(
					"huang_shang",
					"man-beard",
					{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
					{
						"4248_15": point({ side: "left" }),
						"4248_16": posing(
							{ handL: [120, 190], handR: [92, 52] },
							{ face: "laughing", thing: pillow, side: "left" },
						),
					},
				)
					.at(270, -190)
					.scaled(0.9)
					.hidden(),
				thing("", posts).at(-166, 60),
				improves(
					"chuang",
					combined(bed({ width: 370, height: 190, style: "old" }), [feathers, 0, 20]),
					combined(bed({ width: 370, height: 190, style: "old" }), [quilt(340, 120, "#8f7fe0"), 6, -14]),
				).at(-166, -215),
				draggable(
					person(
						"nan",
						"man",
						{ clothes: "shirt", top: "sky", pattern: "stripes", shoes: "none" },
						{
							...acts("nan"),
							idle: posing(
								{ handL: [112, 262], handR: [30, 100], lean: 3 },
								{ face: "scared", watches: "right" },
							),
							"4248_6": posing({ handL: [74, 168], handR: [60, 176] }, { face: "content", watches: "right" }),
						},
						{ yifu: PRINCE, maozi: { hat: officialHat }, dizi: { holds: icon("flute", 150) } },
					),
					"guozi",
				)
					.at(-264, -250)
					.scaled(0.95),
				person(
					"nv",
					"woman",
					{ clothes: "shirt", top: "pink", pattern: "dots", shoes: "none", hair: "black" },
					{
						...acts("nv"),
						"4248_16": adore(),
						idle: posing(
							{ handL: [112, 262], handR: [30, 100], lean: -3 },
							{ face: "shocked", watches: "right" },
						),
					},
					{
						yifu: LADY,
						touzan: { hat: hairpin() },
						xiezi: { shoes: "blue" },
						yu_mao: { wears: icon("feather", 90) },
					},
				)
					.at(-104, -250)
					.scaled(0.95),
				thing("chuanglianLeft", drape({ width: 200, height: 480, color: "#e86a8a" })).at(-268, 60),
				thing("chuanglianRight", drape({ width: 200, height: 480, color: "#e86a8a" })).at(-66, 60),
				thing("", cupboard({ width: 130, height: 150 })).at(128, -60),
				thing("hua_ping", porcelain).at(128, 70),
				improves("yizi", fallen, chair).at(232, -262),
				thing("la_ji_tong", icon("wastebasket", 100)).at(62, -222),
				group("ai", [
					thing("", heart(90)).at(-20, 230),
					thing("", heart(60)).at(40, 280),
					thing("", heart(50)).at(-80, 280),
				]).hidden(),
			],
			tray: { columns: 5 },
			speaker: "nan",
			items: {
				hua1: {
					look: "rose",
					onto: "hua_ping",
					lands: { at: [112, 150], size: 90, turned: 14 },
					hint: "两枝花都拖到柜子上的花瓶",
					says: [["nv", "花插好了！昨晚拿它当过剑。"]],
				},
				hua2: { look: "tulip", onto: "hua_ping", lands: { at: [146, 150], size: 90, turned: -14 } },
				yizi: {
					by: ["up", "left", "right"],
					hint: "右下角倒着的椅子，往上拉",
					says: [["nv", "椅子昨晚当盾牌，光荣负伤。"]],
				},
				chuanglianLeft: {
					by: "left",
					hint: "粉色床帘，左半边往左拉，右半边往右拉",
					says: "别拉！……唉，看见就看见吧。",
				},
				chuanglianRight: { by: "right" },
				yifu: {
					look: laidOut(PRINCE),
					hint: "先拉开床帘，再把紫袍给里面的小伙",
					says: "穿好了！里面的睡衣，皇上看不见。",
				},
				maozi: {
					look: officialHat,
					hint: "先拉开床帘，再把黑官帽给里面的小伙",
					says: "帽子戴正！鸡窝头盖住了。",
				},
				dizi: { look: "flute", hint: "先拉开床帘，再把笛子给里面的小伙", says: "吹着笛子走，就像刚好路过！" },
				openWindow: { by: "tap", onto: "chuang_hu" },
				guozi: {
					onto: "chuang_hu",
					hint: "小伙穿好紫袍、戴好帽子、拿好笛子，点开窗户，把他拖出去",
					says: [["nv", "慢走！……别踩我的花！"]],
				},
				yifuNv: {
					look: laidOut(LADY),
					hint: "先拉开床帘，再把红袍给里面的姑娘",
					says: [["nv", "换好了！谁看得出我一夜没睡？"]],
				},
				touzan: {
					look: hairpin(),
					hint: "先拉开床帘，再把花簪给里面的姑娘",
					says: [["nv", "簪子！刚才戳破枕头的，就是它。"]],
				},
				beizi: {
					look: foldedQuilt("#8f7fe0"),
					onto: "chuang",
					hint: "先拉开床帘，再把紫被子拖到床上",
					says: [["nv", "鹅毛盖住了！被子胖了一圈。"]],
				},
				lajitong: {
					look: burst,
					onto: "la_ji_tong",
					hint: "破枕头拖进垃圾桶",
					says: [["nv", "枕头，你打得很勇敢。安息吧。"]],
				},
				xiezi: {
					look: "flat-shoe",
					hint: "先给姑娘换上红袍，再把蓝鞋给她",
					says: [["nv", "左右穿反了？就这样，来不及了！"]],
				},
			},
			bubbles: [bubble("men", 270, 290)],
			voices: { nan: "man", nv: "woman", huang_shang: "man", men: "man", hui_lai: "man" },
			lines: {
				1: ["men", "爱妃，看见朕的弟弟没有？他又没上朝！"],
				2: ["nan", "糟了！枕头仗一打，天都亮了！"],
				16: ["huang_shang", "你身上有鹅毛！……枕头仗？怎么不叫朕？！"],
				18: ["hui_lai", "那……我能回来了吗？"],
				17: effect("knock", "4248_knock"),
				19: ["nv", "帘子还挡着呢！别乱塞！"],
				21: ["nan", "穿着睡衣出去？全宫都会笑我！"],
				22: ["nan", "等等！我的头发像鸡窝！"],
				23: ["nan", "别人问我来干什么，我怎么说？"],
				24: ["nan", "窗户关着呢！我的鼻子会撞扁！"],
				26: ["nan", "门口站着皇上……我从哪儿出去？"],
				25: ["nv", "睡衣配绣鞋？先换衣服！"],
			},
		}),
	};
});
