/*
 * Sets up a living room that a husband has to clear before he opens the door to his wife, with
 * three friends who are turned into furniture. Things that change are given two looks under one
 * name, and the friends change by named looks such as cream on the head, a bottle in the hand or a
 * disguise. The table of items says what is dragged or tapped, onto which of those names, and what
 * is said then. Several constants are used both for an item and for what a person wears
 * afterwards, so the two match.
 */
import { Level4101 } from "../../game/subLevelCode4/Level4101";
import {
	BEHIND,
	doll,
	halfOf,
	inStance,
	keeping,
	kneel,
	laugh,
	phone,
	posing,
	pulledDown,
	shock,
	still,
	sulk,
	think,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { lyingFlat, plate } from "../kit/plate";
import { at, box, cutTo, disc, dots, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, door, painting } from "../kit/things";
import { mop } from "../kit/things/cleaners";
import { rag } from "../kit/things/rag";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

/**
 * The class goes to `level` and again to `itemScene`, and the pictures between are made when this
 * function runs. Those that end up in `twoLooks` or on a friend are drawn for one fixed place, so
 * their sizes belong together with the positions further down.
 */
export default level(Level4101, () => {
	// Used twice: as the item that is dragged to the friend in green, and as the hat in his
	// "jiaju" look. What the player lets go of is therefore what he then wears. The lighter strip
	// is painted over the left part and has to share the left edge, from (62, 0) to (4, 140).
	const shade = picture(
		"lampshade",
		230,
		150,
		() =>
			shape("M62 0H168L226 140Q115 160 4 140z", "#ffcf4a") +
			shape("M62 0H100L60 148Q30 146 4 140z", "#ffe08a"),
	);
	/** Half a cake has just been thrown: it runs down over his brows and ears, and a slice is still on top. */
	const cream = picture("cake on a head", 230, 220, () => {
		// Runs along the top from left to right and comes back along the lower edge. The two long
		// ends hang at the sides, down to about 196 on the right and 212 on the left; the drips
		// between them stop at 156 or higher, so that they don't cover the whole face.
		const run =
			"M14 96Q2 62 40 58Q52 34 88 42Q116 28 146 42Q184 36 192 62Q222 68 214 100Q222 134 208 178Q196 196 186 174Q190 128 176 118Q164 110 160 128Q156 142 146 132Q142 116 132 112Q122 112 120 128Q118 158 106 156Q94 152 96 126Q92 112 80 114Q72 118 70 132Q60 142 54 126Q46 116 42 128Q46 166 38 196Q24 212 14 190Q22 140 14 96z";
		// Later shapes cover earlier ones. The same outline comes first in a darker tone, moved by
		// (4, 6), and shows below the white one as its thickness. The slice has to follow the
		// cream to lie on it, and the cherry follows the slice.
		return (
			at(4, 6, shape(run, "#dccbb2")) +
			shape(run, "#fffaf2") +
			line("M30 84Q36 70 56 72M104 58Q126 52 146 60M28 150V176M198 138V160", "#ead9c4", 6) +
			shape("M64 48L150 20L166 54L78 74z", "#f3c77a") +
			shape("M64 48L150 20L155 31L69 58z", "#ff9db8") +
			line("M74 64L161 42", "#fffaf2", 6) +
			disc(112, 22, 14, "#f0464d") +
			disc(107, 17, 4, "#ffb3b0") +
			disc(222, 44, 7, "#fffaf2") +
			disc(8, 40, 8, "#fffaf2") +
			disc(28, 20, 5, "#ffb3c7")
		);
	});
	// Of the same kind as the husband in the room, "man", so that one recognises him in the photo.
	// His left hand is held out; a figure's left is on our right, and the bride hangs on that
	// side.
	const groom = halfOf("groom", inStance(doll("man", { clothes: "suit" }), { handL: [12, 60] }, 1));
	// The groom's counterpart: the same numbers for the other hand, and -1 in place of 1, so that
	// the two are posed as a mirrored pair. She is of the wife's kind, "woman", but wears white,
	// while the wife comes home in red.
	const bride = halfOf(
		"bride",
		inStance(doll("woman", { clothes: "gown", top: "white" }), { handR: [12, 60] }, -1),
	);
	// Both versions have the same frame and couple, and the moustache is one stroke added at the
	// very end, so wiping it off changes nothing else. It goes from x 121 by 137 to 153 and thus
	// sits on the bride, who hangs at 140. The couple is cut to the inner field of 200 by 156, so
	// neither of them covers the golden frame.
	const photo = (moustache: boolean) =>
		picture(
			{ name: `photo ${moustache}`, tells: true },
			220,
			176,
			() =>
				box(0, 0, 220, 176, "#f5b730", 12) +
				box(10, 10, 200, 156, "#ffe6ee", 6) +
				cutTo(10, 10, 200, 156, hang(groom, 58, 90, 0.62) + hang(bride, 140, 94, 0.6)) +
				(moustache ? line("M121 101q8 -10 16 0q8 -10 16 0", "#2b211c", 6) : ""),
		);
	/** The picture that hung before it has lost a nail. */
	const darts = picture(
		{ name: "dart board behind a picture", flat: true },
		150,
		212,
		() =>
			at(18, 6, markup(icon("bullseye", 114))) +
			at(52, 78, markup(painting({ width: 84, height: 98, motif: "hills" })), 1, 28),
	);
	// Stands at (118, 440), as do the sliding door and the hammer; these three places must move
	// together. The door is 138 wide against 150 here, so closed it leaves a rim of 6 all round
	// and covers the opening of 126 with what lies in it.
	const niche = picture(
		"niche",
		150,
		150,
		() => box(0, 0, 150, 150, "#8a5a3c", 10) + box(12, 12, 126, 126, "#5d3d2a", 6),
	);
	/** It can be pushed aside. */
	const slidingDoor = picture(
		"sliding door",
		138,
		138,
		() =>
			box(0, 0, 138, 138, "#d99a63", 8) +
			box(14, 14, 110, 110, "#e8b07c", 6) +
			box(18, 52, 14, 34, "#8a5a3c", 6),
	);
	/** He kneels under it. */
	const teaTable = picture(
		"tea table",
		250,
		170,
		() =>
			shape("M14 26H236L250 160Q228 172 208 160T166 160T125 160T84 160T42 160T0 160z", "#f3efe6") +
			line("M46 40L36 150M92 44L88 150M158 44L162 150M204 40L214 150", "#d9d0bf", 5) +
			oval(125, 26, 124, 25, "#ffffff") +
			oval(125, 22, 116, 20, "#e9574f"),
	);
	/** Spilt, and still fizzy: it has splashed all round, and the ice has slid out. */
	const cola = picture("puddle of cola", 220, 100, () => {
		// Kept as one outline for the same reason as the cream: a darker copy moved down by 4
		// gives the puddle its edge, and the two would part if only one were reshaped.
		const pool =
			"M12 62Q-4 40 34 40Q46 22 84 32Q118 18 140 36Q186 32 192 56Q212 76 170 80Q140 98 104 86Q62 98 48 80Q16 82 12 62z";
		// The brown dots have the puddle's colour and lie around it as splashes, while the pale
		// ones lie within it as bubbles. The cup is turned by -80 around its own upper left corner
		// at (128, 88), not around its middle. So it comes to lie to the right of that point, from
		// x 128 to about 225, and mostly above it. A different angle needs a different starting
		// point.
		return (
			at(0, 4, shape(pool, "#4a2214")) +
			shape(pool, "#7a3d22") +
			line("M36 52Q56 40 84 44M60 74Q90 82 120 74", "#c98a5c", 5) +
			dots("#7a3d22", 12, [
				[6, 30],
				[24, 20],
				[10, 92],
				[204, 92],
				[160, 20],
			]) +
			dots("#f6dcc0", 8, [
				[48, 62],
				[70, 58],
				[96, 66],
				[84, 52],
			]) +
			at(30, 66, box(0, 0, 20, 18, "#dff3fb", 4), 1, -14) +
			at(96, 26, box(0, 0, 18, 16, "#dff3fb", 4), 1, 16) +
			at(128, 88, markup(icon("cup-with-straw", 84)), 1, -80)
		);
	});
	/** Her luggage hangs from her hand, before her skirt. */
	const CARRIES = { handL: [46, -24] } as const;
	// Shared by the closed and the open door, so that size and colour can't differ between the two
	// looks. The open one adds just `open` to it.
	const door1 = { width: 180, height: 390, color: "#b9674a" };

	return {
		row: {
			configId: 4101,
			levelName: "老婆回来了",
			title: "老婆回来了！我说想她吃不下饭\n收拾好，朋友变家具，再开门",
			time: 120,
			tipType: "E",
		},
		card: { at: [-40, -35], width: 600 },
		...itemScene(Level4101, {
			place: livingRoom({ only: [], wall: "#dcd6f0", time: "dusk" }),
			// A function and not a plain list, because the bearded friend needs `acts` for his
			// poses. They are spread in after his own, so a pose of the same name from `acts`
			// would win. The order of the list matters for what overlaps: the niche stands before
			// its door, and the tea table after the friend who kneels under it. It starts hidden,
			// at his x of -92. The wife has the luggage hand fixed by `CARRIES` in each of her
			// poses, or the case would swing off as she thinks or laughs.
			things: (acts) => [
				motto("老婆说得对", "wood"),
				twoLooks("hunsha", photo(true), photo(false)).at(-250, 440),
				twoLooks("dong", darts, painting({ width: 130, height: 150, motif: "hills" })).at(-52, 418),
				thing("", niche).at(118, 440),
				thing("gui_men", slidingDoor).at(118, 440).inSight(),
				twoLooks("men", door(door1), door({ ...door1, open: true }))
					.at(285, 65)
					.inSight(),
				person(
					"lao_po",
					"woman",
					{ clothes: "gown", top: "red", holds: icon("luggage", 170), holdsIn: "left" },
					{
						idle: keeping(sulk(), CARRIES),
						"4101_2": keeping(think(), CARRIES),
						"4101_16": keeping(laugh(), CARRIES),
					},
				)
					.at(292, -150)
					.scaled(0.8)
					.hidden(),
				thing("", board({ width: 210 })).at(-255, 222),
				thing("panzi", plate(lyingFlat(icon("lobster", 118)))).at(-255, 262),
				thing("shui", cola).at(262, -366),
				thing("tong", icon("wastebasket", 120)).at(318, -232),
				person(
					"nan-1",
					"man-beard",
					{ clothes: "tshirt", top: "orange" },
					{
						idle: posing({ handL: [84, 60], handR: [16, 82], lean: 2 }, { face: "laughing", looks: "right" }),
						"4101_jiu": shock(),
						jiaju: still({ face: "calm" }),
						...acts(""),
					},
					{
						jiu: { holds: icon("bottle-with-popping-cork", 110), holdsIn: "left" },
						dangao: { hat: pulledDown(cream, 40) },
						jiaju: { hat: icon("top-hat", 150), wears: icon("coat", 170) },
					},
				)
					.at(-254, -340)
					.scaled(0.9),
				person(
					"nan-2",
					"man-bald",
					{ clothes: "shirt", top: "green" },
					{
						idle: posing({ handL: BEHIND, handR: [96, 216], lean: -4 }, { mouth: "grin", watches: "right" }),
						"4101_jiu": shock(),
						jiaju: still({ face: "calm" }),
					},
					{
						jiu: { holds: icon("bottle-with-popping-cork", 110) },
						dangao: { hat: pulledDown(cream, 40) },
						jiaju: { hat: shade },
					},
				)
					.at(-92, -206)
					.scaled(0.86),
				person(
					"nan-3",
					"man-curly-hair",
					{ clothes: "overalls", top: "pink" },
					{ idle: laugh(), "4101_jiu": shock(), jiaju: kneel({ face: "calm", length: 0.05 }) },
					{ jiaju: { hat: icon("teapot", 130) } },
				)
					.at(-92, -392)
					.scaled(0.82),
				thing("cha_ji", teaTable).at(-92, -356).hidden(),
				person(
					"lao_gong",
					"man",
					{ clothes: "shirt", top: "blue" },
					{
						idle: posing(
							{ handL: [20, 110], handR: [18, 96], lean: -5 },
							{ face: "scared", watches: "right" },
						),
						"4101_13": phone({ face: "tearful" }),
					},
					{ phone: { holds: icon("mobile-phone", 90) } },
				)
					.at(128, -366)
					.scaled(1.2),
			],
			tray: { columns: 7, cell: 94 },
			speaker: "lao_gong",
			items: {
				panzi: { by: "tap", hint: "点一下架子上的小龙虾，收走", says: "吃不下饭的人，哪来的小龙虾！" },
				"mabu>nan-1": {
					look: rag(),
					hint: "蓝抹布给大胡子，擦掉头上的奶油",
					says: "别动！家具上可没有奶油！",
				},
				"mabu>nan-2": {
					hint: "蓝抹布给绿衣服的高个子，擦掉头上的奶油",
					says: [["nan-2", "擦亮点！我靠它省电。"]],
				},
				jiu1: {
					look: "bottle-with-popping-cork",
					onto: "tong",
					hint: "把大胡子手里的酒瓶拖进右边的垃圾桶",
					says: [["nan-1", "我的酒！我还没醉！我没醉！"]],
				},
				jiu2: {
					look: "bottle-with-popping-cork",
					onto: "tong",
					hint: "把绿衣服朋友手里的酒瓶拖进右边的垃圾桶",
					says: [["nan-2", "嗝。好，不喝了。嗝。"]],
				},
				laji: {
					look: "takeout-box",
					onto: "tong",
					hint: "白色外卖盒拖进右边的垃圾桶",
					says: "外卖盒，扔！我说我只喝了三天水。",
				},
				tuobu: {
					look: turned(mop(), 40, 150, 170),
					onto: "shui",
					hint: "拖把拖到地上的可乐，拖一拖",
					says: "就说是我想她流的泪……泪有气泡吗？",
				},
				"mabu>hunsha": { hint: "蓝抹布拖到婚纱照上，擦掉胡子", says: "谁给我老婆画的胡子？！……还挺像岳父。" },
				nan1zuo: {
					look: "coat",
					onto: "nan-1",
					hint: "大胡子擦干净、扔了酒瓶，就把大衣给他",
					says: [["nan-1", "我是衣架。别挠我，衣架不会笑。"]],
				},
				nan2zuo: {
					look: shade,
					onto: "nan-2",
					hint: "绿衣服朋友擦干净、扔了酒瓶，就把灯罩给他",
					says: [["nan-2", "我是一盏灯。我亮吗？"]],
				},
				nan3: {
					look: "teapot",
					onto: "nan-3",
					hint: "红茶壶给粉衣服的卷发朋友",
					says: [["nan-3", "茶几就茶几。水别太烫！"]],
				},
				gui_men: { by: "right" },
				dong: { by: "tap" },
				chuizi: {
					look: "hammer",
					at: [118, 440],
					onto: "dong",
					hint: "把墙上的小柜门往右推开，锤子拖到旁边的飞镖靶",
					says: "画钉牢了！想老婆的人，只看风景。",
				},
				shouji: {
					look: "mobile-phone",
					onto: "lao_gong",
					hint: "手机给穿蓝衣服的丈夫，先喊想她",
					says: "喂，老婆……我在窗边等你，三天了。",
				},
				men: { by: "tap", hint: "都收拾好了，最后点一下门" },
			},
			voices: { lao_gong: "man", lao_po: "woman", "nan-1": "man", "nan-2": "man", "nan-3": "man" },
			lines: {
				38: ["nan-1", "我的酒！谁也别想……嗝，拿走！"],
				39: ["nan-2", "对，先放我这儿。嗝！"],
				37: ["lao_gong", "先别开！屋里还没收拾好！"],
				1: ["lao_po", "吃不下饭？你们四个，谁吃的？"],
				2: ["lao_po", "家里没变……这盏灯怎么在打嗝？"],
				16: ["lao_gong", "新款的！声控的！"],
				17: ["nan-2", "嗝。"],
				30: ["nan-1", "灯罩？我胡子怕烤！"],
				31: ["nan-1", "当茶几？我膝盖不好，只能站着。"],
				32: ["nan-2", "大衣挂我身上？一挂就滑下来！"],
				33: ["nan-2", "我一打嗝，茶壶就翻了！"],
				35: ["lao_gong", "画掉了一颗钉子！飞镖靶露馅了！"],
				36: ["lao_gong", "还打包？她一闻就知道！"],
				34: ["nan-3", "我站不住了，只想趴着！"],
				1001: effect("knock", "4101_knock"),
				1002: effect("hit", "4101_hammer"),
				1003: effect("phone", "4101_phone"),
			},
		}),
	};
});
