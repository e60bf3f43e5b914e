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
import { at, box, dark, disc, faint, light, line, picture, shape } from "../kit/shapes";
import { door, house, signboard, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4256, () => {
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
		box(4, y + 8, 732, 72, "#a9743f", 36) +
		box(4, y, 732, 72, color, 36) +
		shape(
			`M96 ${y}H40Q4 ${y} 4 ${y + 36}T40 ${y + 72}H96zM644 ${y}H700Q736 ${y} 736 ${y + 36}T700 ${y + 72}H644z`,
			ends,
		) +
		line([150, 260, 370, 480, 590].map((x) => `M${x} ${y + 5}V${y + 67}`).join(""), "#d9a55c", 3);

	/** Two bed sheets over poles, and a bar to hang on if there is nothing to sit on. */
	const wings = picture(
		"wings of the glider",
		740,
		330,
		() =>
			line("M300 250L312 316M440 250L428 316M250 316H490", "#9a6b40", 10) +
			line("M90 60V200M220 60V200M520 60V200M650 60V200", "#9a6b40", 11) +
			line("M90 70L220 200M220 70L90 200M520 70L650 200M650 70L520 200", "#c9a27a", 3) +
			wing(190, "#ffe3a3", "#e8604c") +
			wing(0, "#f5c666", "#4fa3c8"),
	);
	/** They stand on the books, and hang from the ceiling. */
	const stays = picture(
		"stays of the wings",
		620,
		900,
		() => line("M6 0V440M614 0V440", "#b9793f", 7) + line("M170 610L210 880M450 610L410 880", "#9a6b40", 13),
	);
	/** What pulls the whole pile of books. */
	const propeller = picture("propeller", 330, 150, () =>
		at(
			165,
			75,
			shape("M-8 -12Q-90 -46 -150 -26Q-172 -6 -150 12Q-90 26 -8 12z", "#9a5f34") +
				shape("M8 -12Q90 -26 150 -12Q172 6 150 26Q90 46 8 12z", "#b9743f") +
				disc(0, 4, 38, "#b8402c") +
				disc(0, 0, 36, "#e8604c") +
				disc(0, 0, 18, "#f5d27a") +
				disc(-5, -6, 6, "#fff3cf"),
			1,
			-9,
		),
	);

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
	/** Six thick books, and not one of them begun: they are the fuselage. */
	const homework = picture("pile of homework", 300, 372, () =>
		["#e0555f", "#3f96d6", "#f0a92e", "#5bab52", "#9a6ad6", "#ee7f3a"]
			.map((color, i) => {
				const [x = 0, turn = 0] = [
					[20, 0],
					[34, 0],
					[14, 1],
					[30, -1],
					[18, 0],
					[28, 0],
				][i];
				const y = 310 - i * 62;
				return (
					(i ? faint(0.28, box(x + 14, y + 58, 226, 9, "#4a2c18", 4)) : "") + at(x, y, book(color), 1, turn)
				);
			})
			.join(""),
	);

	/** He is off already, at least his arms are. */
	const takesOff = posing(
		{ lean: 7, head: 5, handL: [168, 158], handR: [168, 176] },
		{ face: "happy", carries: true },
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

	return {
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
			// A larger boy would hide what lies on the wings.
			isFixed: true,
			things: (acts) => [
				motto("书山有路", "wood"),
				thing("", windowFrame({ width: 170, height: 200 })).at(-285, 60),
				thing("", door({ width: 170, height: 350, color: "#b98552" })).at(292, 42),
				person(
					"watcher",
					"woman",
					{ clothes: "apron", top: "pink" },
					{ idle: breathe({ face: "plain" }), sees: rage() },
				)
					.at(292, -150)
					.scaled(0.78)
					.hidden(),
				group(
					"steps",
					thing("", icon("footprints", 70)).at(250, -30),
					words("嗒嗒嗒", 48, [170, 60], 0xfff4dc).at(292, 70),
				).hidden(),
				thing("bag", icon("backpack", 140)).at(-300, -210),
				thing("gan", stays).at(0, 390),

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
				thing("jia_zi", wings).at(0, 335),
				group(
					"fei_ji",
					Array.from({ length: 10 }, (_, i) =>
						// Those in the middle leave room for what he says.
						i < 6
							? slotAt(i * 92 - (i < 3 ? 312 : 148), 462, 84)
							: slotAt([-290, -180, 180, 290][i - 6], 272, 84),
					),
				),
				thing("zuo_ye", homework).at(0, -100).scaled(1.3, 0.88),
				thing("luo_xuan", propeller).at(0, -212).scaled(1.25),
				person(
					"nan",
					"boy",
					{ top: "sky", build: "small", shoes: "none", pose: "sits" },
					{ ...acts("nan"), idle: takesOff, caught: shock() },
					{ siwa: { shoes: "blue" } },
				)
					.at(0, -122)
					.scaled(1.78),
				// In the sky he throws no shadow.
				person(
					"pilot",
					"boy",
					{ top: "sky", build: "small", shoes: "none", shadow: false },
					{ idle: dangle() },
				)
					.at(-120, -62)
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
					plays: cheer,
					hint: "机尾挂个看风向的，他脚上就有",
					says: "臭袜子看风向，鸟也让路。",
				},
				luo_xuan: { by: "tap" },
				bag: { by: "tap" },
				alarmClock: { look: "alarm-clock", plays: shock, says: "带个闹钟……叮铃铃！妈妈来了！" },
			},
			voices: { nan: "boy", pilot: "boy", watcher: "woman", ma_ma: "woman" },
			lines: {
				20: ["nan", "闹钟？它一响，妈妈就来！"],
				1: ["nan", "暑假作业还有六本……我要飞走！"],
				2: ["nan", "听见脚步声就别动，妈妈会来看！"],
				3: ["watcher", "你在干什么？！再加两本！"],
				17: ["nan", "还缺个看风向的……鞋里好闷啊！"],
				18: ["nan", "螺旋桨最后装！先找别的！"],
				19: ["nan", "书包？我躲的就是它！"],
				15: ["pilot", "飞起来啦！……下面怎么是补习班？！"],
				16: ["ma_ma", "作业本都给你带来啦！"],
			},
		}),
	};
});
