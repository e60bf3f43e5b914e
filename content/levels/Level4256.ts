import { Level4256 } from "../../game/subLevelCode4/Level4256";
import {
	adore,
	breathe,
	cheer,
	dance,
	dangle,
	greet,
	portrait,
	posing,
	pull,
	push,
	rage,
	shock,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { openSky, room } from "../kit/places";
import { at, box, dark, disc, faint, light, line, picture, shape, times } from "../kit/shapes";
import { cupboard, house, signboard, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/** Who sits in there already, and where. */
const PUPILS = [
	["girl", "sad", 0, 0],
	["boy", "asleep", 2, 0],
	["boy", "shocked", 1, 1],
	["girl", "asleep", 0, 2],
	["boy", "sad", 2, 2],
] as const;

/** A sheet over two poles, its ends in another colour. */
const wing = (y: number, color: string, ends: string) =>
	box(4, y + 6, 482, 56, "#a9743f", 28) +
	box(4, y, 482, 56, color, 28) +
	shape(
		`M74 ${y}H32Q4 ${y} 4 ${y + 28}T32 ${y + 56}H74zM416 ${y}H458Q486 ${y} 486 ${y + 28}T458 ${y + 56}H416z`,
		ends,
	) +
	line(
		`M132 ${y + 4}V${y + 52}M190 ${y + 4}V${y + 52}M300 ${y + 4}V${y + 52}M358 ${y + 4}V${y + 52}`,
		"#d9a55c",
		3,
	);

/** Two bed sheets over poles, a propeller, and a bar to sit on. */
const wings = picture(
	"wings of the glider",
	490,
	400,
	() =>
		// The tail is behind the wings, and below them hangs the bar.
		shape("M232 50L238 4Q245 -4 252 4L258 50z", "#4fa3c8") +
		box(176, 24, 138, 13, "#e8604c", 6) +
		line("M205 200L212 262M285 200L278 262M148 262H342", "#9a6b40", 10) +
		line("M70 90V180M150 90V180M340 90V180M420 90V180", "#9a6b40", 9) +
		line("M70 90L150 180M150 90L70 180M340 90L420 180M420 90L340 180", "#c9a27a", 3) +
		[164, 40].map((y, i) => wing(y, i ? "#ffe3a3" : "#f5c666", i ? "#e8604c" : "#4fa3c8")).join("") +
		disc(245, 142, 60, "#b8402c") +
		disc(245, 138, 56, "#e8604c") +
		disc(245, 138, 40, "#5b3b33") +
		times(8, (i) => at(245, 138, box(-5, -36, 10, 24, "#8d6a5c", 4), 1, i * 45)) +
		at(
			245,
			138,
			shape(
				"M-6 -10Q-28 -70 -10 -104Q14 -112 16 -70L8 -8zM6 10Q28 70 10 104Q-14 112 -16 70L-8 8z",
				"#9a5f34",
			) +
				disc(0, 0, 17, "#f5d27a") +
				disc(-4, -5, 6, "#fff3cf"),
			1,
			62,
		),
);

const cords = picture("cords of the glider", 340, 620, () => line("M6 0V614M334 0V614", "#b9793f", 7));

/** A thick book that lies on its side, its back to the left. */
const book = (color: string) =>
	box(0, 0, 250, 62, dark(color, 0.2), 9) +
	box(26, 8, 218, 46, "#f6e8cc", 4) +
	box(26, 8, 218, 13, "#cdb995", 3) +
	line("M40 29H238M40 38H232M40 47H238", "#ddcaa6", 3) +
	box(0, 0, 250, 11, color, 6) +
	box(0, 51, 250, 11, dark(color, 0.12), 6) +
	box(0, 0, 40, 62, color, 14) +
	box(7, 6, 7, 50, light(color, 0.45), 3) +
	box(20, 13, 20, 36, light(color, 0.75), 3);
/** Six thick books, and not one of them begun. They lean over whoever has to do them. */
const homework = picture("pile of homework", 400, 440, () =>
	["#e0555f", "#3f96d6", "#f0a92e", "#5bab52", "#9a6ad6", "#ee7f3a"]
		.map((color, i) => {
			const [x = 0, turn = 0] = [
				[132, 0],
				[142, 1],
				[112, -2],
				[98, -4],
				[62, -6],
				[34, -9],
			][i];
			const y = 376 - i * 63 + [0, 0, 1, 4, 9, 17][i];
			return (
				(i ? faint(0.28, box(x + 14, y + 60, 226, 9, "#4a2c18", 4)) : "") + at(x, y, book(color), 1, turn)
			);
		})
		.join(""),
);

/** It is as tall as he is. */
const cowers = posing(
	{ lean: 9, head: 4, handL: [112, 236], handR: [134, 128], legL: -8 },
	{ face: "alarmed", watches: "up" },
);

/** It wants to be shaken. */
const pop = picture(
	"bottle of pop",
	92,
	92,
	() =>
		box(38, 2, 16, 10, "#c8402f", 3) +
		shape("M39 10H53V26Q66 36 66 50V82Q66 90 58 90H34Q26 90 26 82V50Q26 36 39 26z", "#ffa63d") +
		box(26, 50, 40, 24, "#fffaf0") +
		disc(46, 62, 8, "#f0464d") +
		[34, 44, 56].map((x, i) => disc(x, 44 - i * 5, 3, "#fff1d0")).join(""),
);

export default level(Level4256, () => ({
	row: {
		configId: 4256,
		levelName: "作业飞走了",
		title: "妈妈隔一会儿来看一眼！趁她不在，造滑翔机",
		time: 180,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	card: { at: [0, 176], width: 748 },
	...itemScene(Level4256, {
		place: room({ wall: "#cfe3d2", only: [] }),
		things: (acts) => [
			thing("", windowFrame({ width: 220, height: 250 })).at(240, 290),
			person(
				"watcher",
				"woman",
				{ clothes: "apron", top: "pink" },
				{ idle: breathe({ face: "plain" }), sees: rage() },
			)
				.at(240, 60)
				.scaled(0.62)
				.hidden(),
			group(
				"steps",
				thing("", icon("footprints", 70)).at(170, 458),
				words("嗒嗒嗒", 48, [170, 60], 0x4a2c18).at(285, 458),
			).hidden(),
			thing("", cupboard({ width: 250, height: 320, color: "#b98552", drawers: true })).at(240, 5),
			thing("", icon("backpack", 128)).at(-322, -214),
			thing("", homework).at(136, -52),
			// At home it hangs from the ceiling.
			thing("", cords).at(-120, 788),
			group(
				"tian",
				thing("", openSky()),
				thing("", house({ style: "block", floors: 5, width: 340, height: 830 })).at(185, -380),
				animal("", "dove", { size: 130, shadow: false }, { idle: breathe({ face: "shocked" }) }).at(
					-288,
					-60,
				),
				PUPILS.map(([head, face, column, floor]) =>
					thing("", portrait(head, 66, { face })).at(88 + column * 99, -58 - floor * 148),
				),
				thing("", signboard({ width: 300, height: 84, style: "wall" })).at(185, 50),
				words("补习班", 52, [270, 70], 0x4a2c18).at(185, 50),
				person(
					"ma_ma",
					"woman",
					{ clothes: "apron", top: "pink", shadow: false },
					{ idle: greet({ thing: icon("books", 130) }) },
				)
					.at(225, 90)
					.scaled(0.78),
			).hidden(),
			thing("jia_zi", wings).at(-120, 335),
			group(
				"fei_ji",
				Array.from({ length: 10 }, (_, i) => slotAt(-304 + (i % 5) * 92, 468 - Math.floor(i / 5) * 124, 84)),
			),
			person(
				"nan",
				"boy",
				{ top: "sky", build: "small", shoes: "none" },
				{ ...acts("nan"), idle: cowers, caught: shock() },
				{ siwa: { shoes: "blue" } },
			)
				.at(-160, -258)
				.scaled(1.32),
			// In the sky he throws no shadow.
			person("pilot", "boy", { top: "sky", build: "small", shoes: "none", shadow: false }, { idle: dangle() })
				.at(-120, -22)
				.scaled(1.1)
				.hidden(),
		],
		tray: { columns: 6 },
		speaker: "nan",
		onto: ["nan", "jia_zi"],
		items: {
			chair: { look: "chair", plays: push(), hint: "得有地方坐", says: "绑把椅子，就有头等舱了！" },
			flute: {
				look: "flute",
				plays: pull(),
				hint: "细细长长的，当骨架",
				says: "笛子当骨架，风一吹还有音乐。",
			},
			ribbon: { look: "ribbon", plays: cheer, hint: "绑紧才安全", says: "安全带！妈妈说过，安全第一。" },
			shengzi: { look: "knot", plays: pull, hint: "方向要靠拉的", says: "左拉左转，右拉……也左转。" },
			pingzi: {
				look: pop,
				plays: shock,
				hint: "起飞需要一股劲",
				says: "汽水瓶！摇一摇，就是发动机！",
			},
			kite: { look: "kite", plays: greet, hint: "翅膀呢？", says: "风筝当翅膀！专业的！" },
			toufa: {
				look: "feather",
				plays: adore(),
				hint: "鸟有，你没有",
				says: "插根羽毛，飞机就以为自己是鸟。",
			},
			wheel: { look: "wheel", plays: push(), hint: "落地得有轮子", says: "一个轮子，够省的。" },
			sunglasses: {
				look: "sunglasses",
				plays: dance(),
				hint: "飞行员都戴着",
				says: "给飞机戴上，技术加十分！",
			},
			siwa: {
				look: icon("socks", 92),
				at: [-160, -228],
				plays: cheer,
				hint: "机尾挂个看风向的，他脚上就有",
				says: "臭袜子看风向，鸟也让路。",
			},
			alarmClock: { look: "alarm-clock", plays: shock, says: "带个闹钟……叮铃铃！妈妈来了！" },
		},
		voices: { nan: "boy", pilot: "boy", watcher: "woman", ma_ma: "woman" },
		lines: {
			1: ["nan", "暑假作业还有六本……我要飞走！"],
			2: ["nan", "听见脚步声就别动，妈妈会来看！"],
			3: ["watcher", "你在干什么？！再加两本！"],
			15: ["pilot", "飞起来啦！……下面怎么是补习班？！"],
			16: ["ma_ma", "作业本都给你带来啦！"],
		},
	}),
}));
