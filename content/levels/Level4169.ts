import { FOR_ANYBODY, Level4169, lineAbout, REFUSES, WOMEN } from "../../game/subLevelCode4/Level4169";
import {
	breathe,
	cheer,
	eat,
	greet,
	type HeadName,
	hug,
	type Look,
	laugh,
	type Motions,
	posing,
	shake,
	shiver,
	shock,
	still,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { door, fridge, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person, thermometer } from "../scene/people";
import { improves } from "../scene/spotScene";
import { thing } from "../scene/thing";

/** It glows: the only warm light in the room. */
const stoneStove = shining(
	picture(
		"sauna stove",
		150,
		230,
		() =>
			// The air trembles above it.
			faint(
				0.4,
				line("M44 80Q30 64 46 48T42 24M78 76Q94 58 76 40T82 10M112 80Q98 64 114 48T108 26", "#fff1e2", 7),
			) +
			[
				[40, 116, 27],
				[110, 117, 27],
				[75, 112, 30],
				[56, 94, 22],
				[94, 95, 22],
			]
				.map(
					([x, y, r]) =>
						oval(x, y, r, r * 0.78, "#6e6a72") +
						oval(x - 3, y - 4, r * 0.78, r * 0.54, "#98939c") +
						oval(x - 7, y - 8, r * 0.36, r * 0.2, "#c4bfc8"),
				)
				.join("") +
			box(10, 130, 130, 100, "#5b6b82", 12) +
			box(10, 130, 130, 12, "#8797ac", 6) +
			box(24, 156, 102, 58, "#333d4d", 8) +
			line("M36 172H114M36 185H114M36 198H114", "#ff7a3d", 6),
	),
	LAMPLIGHT,
);
const steam = picture("steam", 150, 230, () => markup(stoneStove) + at(20, 20, markup(icon("cloud", 110))));
/** Three sit on the upper step, the others stand before it; the girl is small. */
const GUESTS: readonly (readonly [head: HeadName, top: Look["top"], x: number, y: number])[] = [
	["woman", "white", -292, -366],
	["woman-blonde-hair", "pink", -300, 34],
	["woman-curly-hair", "sky", -182, -384],
	["old-woman", "purple", -166, 34],
	["woman-red-hair", "mint", 252, -386],
	["girl", "yellow", -32, 34],
	["woman-white-hair", "orange", -72, -366],
];
const UP = 34;
/** Nobody suffers as his neighbour does. */
const HOT = [
	// She lets herself sink on her neighbour's shoulder.
	posing({ handL: [50, 30], handR: [40, 110], lean: -3, head: -15 }, { face: "asleep" }),
	posing({ handL: [72, 192], handR: [30, 60], lean: 5, head: 6 }, { face: "tired", looks: "right" }),
	posing({ handR: [70, 196], handL: [16, 66], lean: 5, head: 8 }, { face: "alarmed", looks: "right" }),
	posing({ handL: [60, 34], handR: [60, 34], lean: 12, head: 14 }, { face: "dazed" }),
	// She has touched the handle.
	posing(
		{ handR: [92, 226], handL: [70, 168], lean: 8, head: 6, legL: -14, legR: 6 },
		{ face: "wailing", watches: "up right" },
	),
	posing({ handL: [16, 66], handR: [34, 172], lean: -5, head: 6 }, { face: "fearful", looks: "right" }),
	// Her hand has to do for a fan.
	posing({ handR: [64, 190], handL: [40, 60], lean: -6, head: -8 }, { face: "tired", looks: "left" }),
];
/** The walls of a sauna are of wood. */
const planks = picture("planks of the wall", 900, 890, () =>
	faint(
		0.34,
		times(
			15,
			(i) => box(0, i * 62, 900, 5, "#7a3f22") + box(((i * 370) % 760) + 60, i * 62, 5, 62, "#7a3f22"),
		),
	),
);
/** The seat, and what is below it down to the floor. */
const bench = picture(
	"sauna bench",
	470,
	330,
	() =>
		box(0, 30, 470, 300, "#7a4a2c", 5) +
		times(6, (i) => box(4, 52 + i * 48, 462, 40, "#b3723f", 5)) +
		times(3, (i) => box(0, i * 19, 470, 17, "#eab37a", 5)) +
		// A step lower they have their feet.
		box(0, 57, 470, 26, "#6b3f26") +
		times(2, (i) => box(0, 80 + i * 19, 470, 17, "#f0bf88", 5)) +
		box(0, 118, 470, 10, "#7a4a2c"),
);
/** What the wind has taken off her: it hangs on somebody else. */
const towel = picture(
	"blown towel",
	130,
	76,
	() =>
		shape("M6 30Q65 -18 124 30L118 70Q104 46 65 44Q24 46 12 70z", "#6cc4f5") +
		line("M14 34Q65 -6 116 34", "#ffffff", 6),
);
const snow = (width: number, height: number) =>
	times(14, (i) => disc(20 + ((i * 61) % (width - 40)), 24 + ((i * 97) % (height - 60)), 5, "#ffffff"));
const DOOR = { width: 160, height: 420, color: "#8a5a35" };
const outside = picture(
	"snow at the door",
	DOOR.width,
	DOOR.height,
	() =>
		hang(door({ ...DOOR, open: true }), DOOR.width / 2, DOOR.height / 2) +
		box(66, 20, 78, 380, "#bfe0f7") +
		box(66, 330, 78, 74, "#ffffff") +
		at(62, 20, snow(90, 320)) +
		hang(icon("snowman", 84), 105, 330),
);
/** Nobody touches that handle twice. */
const glowing = picture(
	"glowing handle",
	DOOR.width,
	DOOR.height,
	() =>
		hang(door(DOOR), DOOR.width / 2, DOOR.height / 2) +
		disc(134, 214, 25, "#ffb03b") +
		disc(134, 214, 17, "#f0464d") +
		faint(0.85, line("M124 178Q110 160 126 144T120 116M144 176Q158 156 142 140T150 112", "#fff1e2", 8)),
);
/** So much of it that nobody sees his neighbour. */
const fog = picture("sauna fog", 750, 640, () =>
	times(20, (i) => {
		const row = Math.floor(i / 5);
		return disc((i % 5) * 190 - (row % 2) * 95 + 40, 130 + row * 125, 118 + (i % 3) * 6, "#ffffff");
	}),
);
/** She wears it to the end. */
const emptied = picture("emptied bucket", 130, 190, () =>
	at(65, 125, hang(icon("bucket", 130), 0, 0), 1, 180),
);
/** What each of them says who is given such a thing. */
const SAID: Readonly<Record<string, string>> = {
	shu: "扇风！……扇的是热风。再扇！",
	watermelon: "西瓜！……已经是热西瓜汤了。",
	wind: "凉快！我的毛巾，别跑！",
	bingxiang: "冰块！别抢，一人抱一分钟！",
	jiandao: "剪短点！……哎，也太短了。真凉快！",
	iceCream: "雪糕！一口……没了，是化了。",
	waterPistol: "滋——！都别动，排好队！",
	shui: "哗——！谁让你真浇的！",
};
const FRIDGE = { width: 186, height: 404 };

export default level(Level4169, () => ({
	row: {
		configId: 4169,
		levelName: "桑拿房的门",
		title: "七个人被困在桑拿房！\n先降温，再开门",
		time: 180,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	card: { at: [-20, -160], width: 700 },
	...itemScene(Level4169, {
		place: room({ time: "dusk", wall: "#b9a58c", floor: "#8f6a4a", only: [], plain: true }),
		things: (acts) => {
			const uses: Motions = Object.assign({}, ...WOMEN.map((who) => acts(who)));
			return [
				thing("", planks).at(0, 316),
				thermometer("weinduji", 11, { falls: true }).at(110, 190),
				improves(
					"chuang_1",
					windowFrame({ width: 190, height: 180, time: "night", lit: true }),
					picture(
						"open window",
						190,
						180,
						() => hang(windowFrame({ width: 190, height: 180, time: "night" }), 95, 90) + snow(190, 170),
					),
				).at(-90, 345),
				moving("3kongtiao", fridge(FRIDGE), {
					...acts("3kongtiao"),
				})
					.at(125, -130)
					.scaled(0.7),
				moving("men", glowing, {
					idle2: still({ shows: outside }),
					idle3: shake({ length: 0.5, shows: glowing }),
				})
					.at(286, -130)
					.inSight(),
				thing("bench", bench).at(-150, -46),
				moving("lu_zi", stoneStove, { idle3: shake({ shows: steam }) })
					.at(56, -352)
					.scaled(1.45),
				GUESTS.map(([head, top, x, y], i) =>
					person(
						WOMEN[i],
						head,
						{
							clothes: "towel",
							top,
							build: head === "girl" ? "small" : "plain",
							...(y === UP && { pose: "sits" }),
						},
						{
							...uses,
							idle: HOT[i],
							cheers: cheer(),
							freezes: shiver({ face: "freezing" }),
							rests: breathe(),
							burnt: shock(),
						},
						{
							bald: { head: "man-bald" },
							bathes: { clothes: "swimsuit", top: "red" },
							drenched: { hat: emptied },
						},
					)
						.at(x, y)
						.above(i === 4 ? 1 : 0)
						.scaled(head === "girl" ? 0.98 : [0.78, 0.7, 0.78, 0.7, 1.06, 0, 0.78][i]),
				),
				moving("xue_ren", icon("snowman", 250), { idle: breathe() }).at(470, -352).above(2).hidden(),
				thing("steam", fog).at(0, -40).faded(205).hidden(),
			];
		},
		tray: { columns: 8, cell: 84 },
		speaker: "nv1",
		onto: WOMEN,
		items: {
			shu: {
				look: "folding-hand-fan",
				plays: greet,
				hint: "有人想扇扇风",
			},
			plug: {
				look: "electric-plug",
				onto: "3kongtiao",
				plays: still({ shows: fridge({ ...FRIDGE, open: true }) }),
				lands: { at: [176, -104], size: 52 },
				hint: "冰箱没插电",
				says: [["nv1", "冰箱插上电了！谁先进去坐坐？"]],
			},
			watermelon: {
				look: "watermelon",
				plays: eat,
				hint: "吃点又甜又凉的",
			},
			wind: {
				look: "wind-face",
				plays: shiver(),
				lands: { at: [-54, 286], on: "nv6", size: 112, look: towel },
				hint: "请大风来吹一吹",
			},
			bingxiang: {
				look: icon("ice", 84),
				at: [118, 70],
				plays: hug(),
				hint: "冰箱通了电，里面有冷冰冰的",
			},
			jiandao: {
				look: "scissors",
				onto: WOMEN.filter((who) => who !== "nv6"),
				plays: cheer({ thing: null }),
				hint: "头发太厚，像戴着棉帽",
			},
			iceCream: {
				look: "ice-cream",
				plays: eat,
				hint: "雪糕，快化了！",
			},
			waterPistol: {
				look: "water-pistol",
				plays: laugh(),
				hint: "小朋友最会玩水",
			},
			shui: {
				look: icon("bucket", 84),
				at: [118, -30],
				plays: shock({ thing: null }),
				hint: "热水先放冰箱里，冰好了再浇",
			},
			chuang_1: { by: "tap", hint: "屋里太闷，打开窗户", says: [["nv1", "窗开了！外面……在下雪？！"]] },
			men: { by: "tap", hint: "全都凉下来了，再开门", says: [["nv1", "门凉了，不烫手了！一二三，开！"]] },
			pshui: { look: "bucket", onto: "3kongtiao" },
			"pshui>lu_zi": { says: [["nv4", "别往石头上浇水！……全是蒸汽！"]] },
		},
		voices: {
			nv1: "woman",
			nv2: "woman",
			nv3: "woman",
			nv4: "oldWoman",
			nv5: "woman",
			nv6: "girl",
			nv7: "woman",
		},
		lines: {
			16: ["nv2", "门把手烫成红的了！哎哟！"],
			...Object.fromEntries(
				FOR_ANYBODY.flatMap((one) => WOMEN.map((who) => [lineAbout(one, who), [who, SAID[one]]])),
			),
			20: ["nv6", "不许剪我的！大人头发厚，剪她们！"],
			19: ["nv5", "热死了！门把手烫得没法碰！"],
			18: ["nv1", "这桶水是烫的！冰箱又没插电！"],
			...Object.fromEntries(WOMEN.map((who, i) => [REFUSES + i, [who, "别给我！给冰箱！"]])),
			17: ["nv6", "外面好冷！……雪人，围巾借我！"],
		},
	}),
}));
