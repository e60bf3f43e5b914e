import { Level4007 } from "../../game/subLevelCode4/Level4007";
import { cheer, climb, cling, posing, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { facade } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { curledCat, door } from "../kit/things";
import { dogCollar } from "../kit/things/neck";
import { roofSky } from "../kit/things/roofSky";
import { toned } from "../kit/toned";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { way } from "../scene/way";

const roof = picture(
	"tiled roof",
	900,
	170,
	() =>
		shape("M40 30H860L900 150H0z", "#8fc4bd") +
		box(0, 146, 900, 22, "#5f938f", 8) +
		times(14, (i) => line(`M${70 + i * 58} 34L${40 + i * 63} 146`, "#a9d6cf", 8)),
);
/** Tiled like the large one, on two brackets. */
const canopy = picture(
	"canopy of a door",
	290,
	104,
	() =>
		line("M44 60V98L20 62M246 60V98L270 62", "#7d4d33", 10) +
		shape("M48 4H242L288 58H2z", "#8fc4bd") +
		times(8, (i) => line(`M${62 + i * 24} 8L${24 + i * 34.6} 56`, "#a9d6cf", 6)) +
		box(42, 0, 206, 10, "#5f938f", 5) +
		box(0, 56, 290, 16, "#5f938f", 5) +
		box(0, 56, 290, 4, "#b9dfd9", 2),
);
const couplet = picture(
	"couplet",
	70,
	238,
	() =>
		// It hangs from a nail.
		line("M12 18L35 2L58 18", "#7d4d33", 4) +
		box(4, 18, 62, 218, "#e23b3b", 3) +
		box(0, 14, 70, 10, "#8a4b2a", 5) +
		box(0, 228, 70, 10, "#8a4b2a", 5) +
		(["步", "步", "高", "升"] as const)
			.map((one, i) => written(one, 35, 50 + i * 50, 47, "#3a2a20"))
			.join(""),
);
/** What is seen of it between two knots. */
const knotted = picture(
	"knotted couplet",
	92,
	92,
	() =>
		box(26, 0, 40, 92, "#e23b3b", 4) +
		written("高", 46, 25, 36, "#3a2a20") +
		written("升", 46, 66, 36, "#3a2a20"),
);
/** A blind that goes up. */
const shutters = (open: boolean) =>
	picture(
		`roller blind ${open}`,
		400,
		240,
		() =>
			box(20, 0, 360, 240, "#8b5a3c", 8) +
			// A cupboard in the wall: all stands on its boards.
			box(34, 14, 332, 212, "#8a6a5c") +
			box(34, 14, 332, 26, "#5b4a4f") +
			box(34, 40, 332, 10, "#6f5850") +
			box(34, 112, 332, 10, "#c08a64") +
			box(34, 122, 332, 9, "#6f5850") +
			box(34, 216, 332, 10, "#c08a64") +
			(open
				? ""
				: times(8, (i) => box(34, 26 + i * 24, 332, 22, i % 2 ? "#7fb6a8" : "#8fc6b8", 3)) +
					box(34, 212, 332, 14, "#5b9082", 5) +
					at(150, 62, markup(searched), 0.96, -4) +
					line("M200 224V236", "#fff1dc", 6) +
					disc(200, 232, 8, "#f5b730")) +
			box(10, -4, 380, open ? 44 : 30, "#5b9082", 12) +
			box(10, 4, 380, 8, "#a5d8ca", 4),
	);
/** Flowers below the window. */
const planter = picture("planter", 370, 84, () =>
	[
		...[30, 84, 138, 192, 246, 300, 342].map((x, i) => disc(x, 36 - (i % 2) * 6, 30, "#7fae7a")),
		...[22, 62, 104, 150, 198, 240, 288, 334].map(
			(x, i) => disc(x, 22 + (i % 3) * 9, 11, "#f4a7a0") + disc(x, 22 + (i % 3) * 9, 4, "#fff3d8"),
		),
		box(0, 44, 370, 38, "#c08a64", 6),
		box(0, 44, 370, 10, "#d9a982", 5),
	].join(""),
);
const bin = (open: boolean) =>
	picture(
		`bin ${open}`,
		150,
		200,
		() =>
			shape("M20 66H130L118 196H32z", "#5fa58a") +
			line("M50 84l6 96M75 84v96M100 84l-6 96", "#4b8a72", 7) +
			(open
				? at(128, 6, box(0, 0, 20, 62, "#4b8a72", 6)) + box(24, 58, 102, 16, "#2f4f45", 6)
				: box(10, 46, 130, 22, "#4b8a72", 8) + box(58, 34, 34, 14, "#4b8a72", 5)),
	);
/** She had been looking for it before it came down by itself. */
const searched = picture(
	"poster of a lost cat",
	112,
	130,
	() =>
		box(0, 0, 112, 130, "#fff8e8", 4) +
		hang(toned(icon("cat-face", 84), "#7a6a9c", 0.72), 56, 50) +
		hang(icon("red-question-mark", 32), 30, 110) +
		hang(icon("telephone-receiver", 32), 78, 110) +
		box(38, -6, 36, 14, "#ffd98a", 2),
);
const cable = picture(
	"cable",
	96,
	92,
	() => line("M12 70q20 -60 40 -20t36 -34", "#4b4455", 9) + hang(icon("video-game", 66), 58, 58),
);
const laces = picture(
	"laces",
	92,
	92,
	() =>
		line("M12 20Q80 20 46 46T80 78M20 74Q20 30 60 22", "#fff8e8", 9) +
		line("M12 20h.1M80 78h.1M20 74h.1M60 22h.1", "#e23b3b", 14),
);
const collar = picture(
	"collar",
	92,
	92,
	() =>
		`<circle cx="46" cy="44" r="32" fill="none" stroke="#e23b3b" stroke-width="14"/>` +
		disc(46, 78, 12, "#ffcb45"),
);

/** Round her neck, below her chin. */
const longScarf = picture(
	"long scarf",
	170,
	250,
	() =>
		shape("M96 130L138 124L146 226L104 230z", "#c22b33") +
		[150, 184].map((y) => shape(`M98 ${y}l41 -4l1 14l-41 4z`, "#ffffff")).join("") +
		shape("M14 96Q85 128 156 96Q168 112 162 132Q85 172 8 132Q2 112 14 96z", "#e23b3b"),
);

/** Down the wall, one foot beside the other, and all in good time. */
const trail = drawing("trail of paws", 120, 520, () =>
	times(8, (i) =>
		at(
			60 + 17 * Math.sin(i * 1.15),
			30 + i * 64 - (i % 3) * 7,
			at(-25, -25, markup(toned(icon("paw-prints", 50), "#a98a8a", 0.9))),
			1,
			180 - 24 * Math.cos(i * 1.15),
		),
	),
);
/** She has curled up as soon as she was down. */
const asleep = drawing(
	"black cat asleep",
	290,
	302,
	() =>
		faint(0.4, oval(150, 284, 140, 16, "#2b2040")) +
		at(0, 128, markup(curledCat({ fur: "#7a6a9c", stripes: "#57497a" })), 1.2) +
		line("M62 108h17l-17 18h17M88 76h21l-21 22h21M120 38h26l-26 27h26", "#5b8fe0", 7),
);

/** Her knees shake, and she feels for the wall on both sides. */
const perched = posing(
	{ crouch: 24, legL: -16, legR: 16, handL: [112, 150], handR: [140, 92], lean: -9, head: -12 },
	{ watches: "down right", face: "fearful" },
);

export default level(Level4007, () => ({
	row: {
		configId: 4007,
		levelName: "救猫记",
		title: "猫自己下来了，消防员下不来！\n长长的东西都递给她",
		time: 120,
		tipType: "E",
	},
	card: { at: [-90, 370], width: 480 },
	...itemScene(Level4007, {
		place: facade({ only: [], wall: "#f6e2c4", floor: "#cdbfae" }),
		things: () => [
			thing("", roofSky(420)).at(0, 782),
			thing("", roof).at(0, 522),
			// She stands on the small roof of a door, beside which the couplet hangs.
			thing("", door({ width: 190, height: 244, color: "#b0604a" })).at(-204, -9),
			thing("", planter).at(150, -12),
			thing("board", canopy).at(-212, 122).scaled(1.5, 1.25),
			twoLooks("fang_zi", shutters(false), shutters(true)).at(150, 130),
			// That is how the cat has come down.
			thing("", trail).at(-72, 156).scaled(0.82, 1),
			way(10, [-112, 418], [0, -51], { size: 80, by: "knots" }),
			twoLooks("la_ji_tong", bin(false), bin(true)).at(34, -218),
			animal("gou", "dog", { size: 290 }, {}, { xiang_quan: { wears: dogCollar(290) } }).at(232, -420),
			animal(
				"mao",
				"black-cat",
				{ size: 380, marks: false, shadow: false },
				{ idle: sleep({ shows: asleep }) },
			).at(-130, -440),
			person(
				"ren1",
				"woman-firefighter",
				{ clothes: "overalls", top: "red", shadow: "near" },
				{
					idle: perched,
					climb,
					hangs: cling(),
					"4007_14": cheer,
					shock: posing(
						{ handL: [66, 176], handR: [66, 176], head: -6 },
						{ face: "shocked", watches: "up right" },
					),
				},
				{
					si_wa: { wears: longScarf },
					yi_fu: { clothes: "uniform", top: "yellow" },
				},
			)
				.at(-206, 158)
				.scaled(1)
				.holding(area("shouRect", 0, 440, 220, 200)),
		],
		speaker: "ren1",
		onto: ["ren1", "shouRect"],
		items: {
			wa_zi: { look: "socks", at: [40, 180], hint: "把窗户往上推开", says: "袜子！……这味道，能吊住大象。" },
			xie_dai: { look: laces, at: [140, 180], hint: "系鞋用的，也能系我", says: "鞋带！打个蝴蝶结，体面。" },
			zhi_tuan: {
				look: "roll-of-paper",
				at: [240, 180],
				hint: "一扯就是好几米",
				says: "卫生纸！千万别下雨。",
			},
			shou_bing_xian: {
				look: cable,
				at: [90, 78],
				hint: "打游戏的人会心疼",
				says: "手柄线！游戏暂停，先救人。",
			},
			si_wa: {
				look: "scarf",
				at: [-200, 296],
				hint: "她脖子上就有一条",
				says: "我的围巾！妈妈织的，最结实。",
			},
			yi_fu: { look: "coat", at: [-200, 200], hint: "外套也能当绳子", says: "消防服！防火，不防丢人。" },
			xiang_quan: {
				look: collar,
				at: [221, -351],
				hint: "狗狗脖子上那个圈",
				says: "狗狗的项圈！它说早想摘了。",
			},
			dui_lian: {
				look: couplet,
				worn: knotted,
				at: [-340, -20],
				hint: "墙上红红的、长长的",
				says: "对联写着“步步高升”。我要下去！",
			},
			pi_bian: {
				look: "chains",
				at: [34, -228],
				hint: "把垃圾桶的盖子往上掀",
				says: "链子！谁把宝贝当垃圾扔了？",
			},
			ku_cha: { look: "briefs", at: [190, 78], hint: "窗里还有一条花的……", says: "这条……我闭着眼睛系上。" },
			fang_zi: { by: "up" },
			la_ji_tong: { by: "up" },
		},
		voices: { ren1: "woman" },
		lines: {
			1: ["ren1", "咪咪别怕，我来……咦，你怎么下去了？"],
			12: ["ren1", "安全着陆！咪咪呢？"],
			13: ["ren1", "……你怎么又上去了？！"],
			14: ["ren1", "它还不认识我！先看看窗户里有什么。"],
		},
	}),
}));
