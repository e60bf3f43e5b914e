import { Cover } from "../../game/scripts/toolkit/Cover";
import { Level4111 } from "../../game/subLevelCode4/Level4111";
import { byHandle } from "../kit/byHandle";
import {
	breathe,
	cheer,
	climb,
	comeIn,
	cry,
	eat,
	type Face,
	type HeadName,
	hop,
	type Look,
	laugh,
	type Motion,
	motion,
	portrait,
	posing,
	shakeHead,
	sneak,
	swing,
	talk,
	think,
	watching,
	work,
} from "../kit/figures";
import { billedCap } from "../kit/headgear";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { street } from "../kit/places";
import { box, faint, hang, light, line, oval, picture, shape, times } from "../kit/shapes";
import { signboard } from "../kit/things";
import { otherWay } from "../kit/turned";
import { toast } from "../kit/ui";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { higher } from "../scene/tall";
import { area, thing } from "../scene/thing";
import { draggable, tells } from "../scene/toolkit";
import { words } from "../scene/words";

/** How somebody was at school, what he has become, and what he has at hand there. */
interface Classmate {
	readonly head: HeadName;
	/** How a stranger would point at him. */
	readonly seen: string;
	readonly look: Look;
	readonly habit: Motion;
	readonly job: string;
	readonly now: Look & { readonly head?: HeadName };
	readonly tool: IconName;
	readonly once: string;
	readonly proud: string;
}
type Spot = readonly [x: number, y: number, size: number];

export default level(Level4111, () => {
	/** Over the table, whatever is on it. */
	const nodding = motion(3.2, { face: "asleep" }, (share, _, length) => {
		const nod = swing(share, length, 3.2);
		return { x: -6, up: -66, lean: 6 + 2 * nod, head: 20 + 4 * nod, handL: [70, 84], handR: [60, 96] };
	});
	/** Its wide end is at his ear. */
	const AT_HIS_EAR = byHandle(otherWay(icon("megaphone", 112)), 0.24, 0.12);
	const CLASS: Readonly<Record<string, Classmate>> = {
		sleeper: {
			head: "man-curly-hair",
			seen: "睡着的男生",
			look: { top: "grey" },
			// He sleeps standing, over whatever is before him.
			habit: nodding,
			job: "床垫试睡员",
			now: { clothes: "robe", top: "sky" },
			tool: "bed",
			once: "我上课就睡觉。",
			proud: "现在我睡一天，挣三百！",
		},
		late: {
			head: "man-red-hair",
			seen: "举着闹钟的红发男生",
			look: { top: "orange" },
			habit: posing(
				{ handL: [150, 142], handR: [96, 210], lean: 9, head: 6 },
				{ thing: icon("alarm-clock", 132), side: "left", face: "alarmed", mouth: "roar", watches: "left" },
			),
			job: "外卖骑手",
			now: { clothes: "uniform", top: "yellow", hat: billedCap() },
			tool: "motor-scooter",
			once: "我天天迟到。",
			proud: "现在我一分钟都不敢晚！",
		},
		snitch: {
			head: "woman-red-hair",
			seen: "举着喇叭的红发女生",
			look: { top: "pink" },
			habit: posing(
				{ handL: [96, 150], handR: [96, 210], lean: 9, head: 6 },
				{ thing: AT_HIS_EAR, side: "left", face: "alarmed", mouth: "roar", watches: "left" },
			),
			job: "律师",
			now: { clothes: "robe", top: "black", trim: "white" },
			tool: "balance-scale",
			once: "老师，他又说话了！",
			proud: "现在告状，按小时收费！",
		},
		eater: {
			head: "boy",
			seen: "吃饼干的胖男生",
			look: { top: "red", build: "fat" },
			habit: watching("left", eat({ thing: icon("cookie", 80), face: "stuffed" })),
			job: "美食家",
			now: { clothes: "suit", top: "purple", bottom: "purple" },
			tool: "steaming-bowl",
			once: "我在课桌里煮过面。",
			proud: "这碗面，我给八十分！",
		},
		crier: {
			head: "girl",
			seen: "哭鼻子的小女生",
			look: { clothes: "frock", top: "sky", bottom: "blue" },
			habit: cry(),
			job: "演员",
			now: { clothes: "gown", top: "red", bottom: "red" },
			tool: "clapper-board",
			once: "一考试我就哭……",
			proud: "导演说：再哭一条！",
		},
		turtles: {
			head: "man-artist",
			seen: "戴黑帽拿铅笔的男生",
			look: { top: "green" },
			habit: watching("down left", work({ thing: icon("pencil", 80) })),
			job: "画家",
			now: { clothes: "apron", top: "teal", trim: "white" },
			tool: "artist-palette",
			once: "我的课本上，全是乌龟。",
			proud: "一只乌龟，八万！",
		},
		notes: {
			head: "woman",
			seen: "穿围裙的女生",
			look: { top: "purple" },
			habit: sneak(),
			job: "邮递员",
			now: { clothes: "uniform", top: "green" },
			tool: "postbox",
			once: "我传过一千张纸条。",
			proud: "现在传，合法了！",
		},
		climber: {
			head: "man",
			seen: "穿红裙子的男生",
			look: { top: "navy" },
			habit: climb(),
			job: "消防员",
			now: { head: "man-firefighter", clothes: "uniform", top: "red" },
			tool: "ladder",
			once: "学校的墙，我都翻过。",
			proud: "现在翻墙，大家给我鼓掌！",
		},
		talker: {
			head: "woman-curly-hair",
			seen: "卷发女生",
			look: { top: "yellow" },
			habit: talk({ speed: 2 }),
			job: "主持人",
			now: { clothes: "gown", top: "pink", bottom: "rosy" },
			tool: "studio-microphone",
			once: "老师！我再说最后一句！",
			proud: "我说一句，十万人听！",
		},
		copier: {
			head: "man-bald",
			seen: "光头男生",
			look: { top: "blue" },
			habit: think(),
			job: "复印店老板",
			now: { clothes: "shirt", top: "white" },
			tool: "printer",
			once: "作业？借我看看。",
			proud: "双面彩印，两毛一张！",
		},
		frogs: {
			head: "man-student",
			seen: "戴博士帽的男生",
			look: { top: "teal" },
			habit: hop(),
			job: "动物学家",
			now: { head: "man-scientist", clothes: "uniform", top: "white" },
			tool: "frog",
			once: "我往讲台里，放过青蛙。",
			proud: "它现在是我同事。",
		},
		monitor: {
			head: "woman-blonde-hair",
			seen: "金发女生",
			look: { top: "white", wears: icon("name-badge", 60) },
			habit: shakeHead({ face: "cross" }),
			job: "交警",
			now: { head: "woman-police-officer", hair: "#f7d774", clothes: "uniform", top: "navy" },
			tool: "stop-sign",
			once: "我是班长！安静！",
			proud: "你！靠边！名字记本子上！",
		},
	};
	const names = Object.keys(CLASS);
	/** Two stand at the top of the steps; the others are behind the table, and the third is nearest. */
	const SPOTS: readonly Spot[] = [
		[-190, 170, 0.62],
		[170, 170, 0.62],
		[-116, -610, 1.5],
		[226, -510, 1.12],
	];
	const GROUP = SPOTS.length;
	/** Those whom one sees first sit two by two, quite near. */
	const NEAR: readonly Spot[] = [
		[-150, -555, 1.6],
		[205, -575, 1.6],
	];
	/** Where the middle of each screen is. The first four people have two of them, the others one for each four, and whoever belongs there is there already, in another one's place. */
	const SCREENS = [-1125, -375, 375, 1125];
	/** Who sits on the left of the screen. */
	const isLeft = (i: number) => (i < GROUP ? i === 1 || i === 2 : i % 2 === 0);
	function placeOf(i: number) {
		const isNear = i < GROUP;
		const [x, y, size] = isNear ? NEAR[isLeft(i) ? 0 : 1] : SPOTS[i % GROUP];
		const screen = isNear ? i % 2 : Math.floor(i / GROUP) + 1;
		// Whoever has the second screen leans out of it otherwise.
		const aside = isNear && screen ? 36 : 0;
		return { x: SCREENS[screen] + x + aside, y, size };
	}
	/** Whose place each of the four has: sending three of them home brings the fourth home as well. */
	const MIXED = [2, 3, 1, 0];
	/** The first four have changed places two by two. */
	const PAIRED = [2, 3, 0, 1];
	/** Who stands in each place, from the back to the front. */
	const STANDING = names
		.map((name, i) => {
			const place = i - (i % GROUP) + (i < GROUP ? PAIRED : MIXED)[i % GROUP];
			return { name, place, ...placeOf(place) };
		})
		.sort((one, other) => other.y - one.y);
	/** What is larger than what can be carried. */
	const LARGE: ReadonlySet<IconName> = new Set(["bed", "motor-scooter", "postbox", "ladder"]);
	/** Beside somebody there is room for what he has at hand. */
	const ASIDE = 68;
	const isAtTable = (i: number) => i < GROUP || i % GROUP > 1;
	const standsAt = (i: number) => placeOf(i).x - (isAtTable(i) ? 0 : ASIDE * placeOf(i).size);
	/** What he works with, the name of his job, and where he is sent: as far as the arms of whoever stands there reach. */
	function workplace(name: string) {
		const i = names.indexOf(name);
		const { x, y, size } = placeOf(i);
		const { tool, job } = CLASS[name];
		const isLarge = LARGE.has(tool);
		const [right, up] = isAtTable(i)
			? [x + (isLeft(i) ? -176 : 68) * (i < GROUP ? 0.72 : 1), -304]
			: [x + 90 * size, y + (isLarge ? 122 : 70) * size];
		return [
			thing(`tool of ${name}`, icon(tool, isAtTable(i) ? 150 : (isLarge ? 290 : 164) * size)).at(right, up),
			thing(`job of ${name}`, toast(190, 48))
				.at(x, isAtTable(i) ? -450 : y - 48)
				.holding(words(job, 32, [176, 42])),
			area(`at ${name}`, standsAt(i), y, Math.min(390 * size, 330), 420 * size).anchor(0.5, 0),
		];
	}
	/** One stage for all: those behind stand at the top of its steps, the others on its boards. */
	const platform = picture(
		"platform",
		1600,
		760,
		() =>
			box(0, 0, 1600, 760, "#a9a5ea") +
			times(4, (i) => box(0, i * 70, 1600, 70, "#8796dc") + box(0, i * 70, 1600, 26, "#c4cbff")) +
			box(0, 280, 1600, 14, "#6f70b8") +
			line(
				times(32, (i) => `M${i * 50} 294L${800 + (i * 50 - 800) * 1.5} 760`),
				"#9591da",
				4,
			),
	);
	/** Behind the stage: its folds keep the street away from the faces. */
	const curtain = picture(
		"stage curtain",
		1600,
		520,
		() =>
			box(0, 0, 1600, 520, "#6ea6e4") +
			times(32, (i) =>
				shape(`M${i * 50} 0h22q-8 260 4 520h-30q10 -260 4 -520z`, i % 2 ? "#86b9f0" : "#5c95d6"),
			) +
			times(16, (i) => shape(`M${i * 100} 0h100v20q-50 56 -100 0z`, "#e9b94f")) +
			box(0, 0, 1600, 14, "#c98f35", 4),
	);

	/** Where somebody belongs: a lamp is on it. */
	const spotlight = picture(
		"spotlight",
		330,
		80,
		() => faint(0.35, oval(165, 40, 164, 38, "#FFE9A8")) + faint(0.6, oval(165, 40, 132, 28, "#FFF3C8")),
	);
	/** The whole class sits at one table. */
	const banquet = picture(
		"long table with a cloth",
		1600,
		400,
		() =>
			shape("M0 0H1600V70H0z", "#fff6e4") +
			box(0, 62, 1600, 338, "#e2504a") +
			times(32, (i) => shape(`M${i * 50} 62h50v16q-25 34 -50 0z`, "#fff6e4")) +
			times(23, (i) => line(`M${i * 70 + 20} 116q8 140 -4 284`, "#c63e40", 6)) +
			box(0, 0, 1600, 6, "#ffffff"),
	);
	/** They pull at the stage. */
	const balloons = picture("bunch of balloons", 250, 420, () => {
		const all = [
			[62, 150, "#ffcf4a"],
			[188, 140, "#6fb6e8"],
			[126, 190, "#f28ab0"],
			[92, 76, "#f0464d"],
			[160, 66, "#7fc98a"],
		] as const;
		return all
			.map(
				([x, y, color]) =>
					line(`M${x} ${y + 50}Q${(x + 126) / 2} 320 126 418`, "#fff3dc", 3) +
					oval(x, y, 42, 50, color) +
					oval(x - 15, y - 19, 9, 13, light(color, 0.6)) +
					shape(`M${x} ${y + 46}l9 14h-18z`, color),
			)
			.join("");
	});

	/** The first one that everybody likes; somebody has drawn a turtle beside it. */
	const blackboard = picture(
		{ name: "blackboard with homework", tells: true, furnishes: true },
		500,
		280,
		() =>
			box(0, 0, 500, 264, "#a8703c", 10) +
			box(14, 14, 472, 236, "#3f7a63", 5) +
			faint(0.25, line("M50 210Q180 180 320 220M60 60Q200 40 300 66", "#dff0e4", 20)) +
			line(
				"M350 186Q356 140 396 140T442 186zM442 178Q470 160 474 178Q472 194 442 188M362 188v14M428 188v14M350 182l-14 8M374 184L384 158H410L420 184M384 158L378 146M410 158L418 148",
				"#fdf6e0",
				5,
			) +
			box(150, 252, 200, 18, "#8a5a2f", 5) +
			box(180, 246, 34, 8, "#ffffff", 3) +
			box(236, 246, 26, 8, "#ffb3c7", 3),
	);
	/** The photographer has tried for an hour. */
	const classPhoto = picture({ name: "class photo", tells: true, furnishes: true }, 520, 300, () => {
		const rows: readonly (readonly [HeadName & IconName, Face])[][] = [
			[
				["boy", "stuffed"],
				["woman-curly-hair", "laughing"],
				["old-woman", "cross"],
				["man-bald", "sly"],
				["man", "asleep"],
			],
			[
				["girl", "wailing"],
				["man-student", "happy"],
				["woman", "sly"],
				["man-curly-hair", "asleep"],
				["woman-blonde-hair", "cross"],
			],
		];
		return (
			box(0, 0, 520, 300, "#a8703c", 12) +
			box(10, 10, 500, 280, "#fff6e0", 6) +
			box(24, 24, 472, 206, "#a9dff2", 4) +
			box(24, 176, 472, 54, "#8fcf8a", 4) +
			rows
				.map((row, y) =>
					row
						.map(([who, face], x) => {
							const [left, top] = [76 + x * 92 - y * 4, 78 + y * 84];
							return (
								shape(
									`M${left - 36} ${top + 66}Q${left - 34} ${top + 26} ${left} ${top + 26}T${left + 36} ${top + 66}z`,
									who === "old-woman" ? "#8a5f8f" : "#f4f7fb",
								) + hang(portrait(who, 84, { face }), left, top)
							);
						})
						.join(""),
				)
				.join("") +
			box(10, 230, 500, 60, "#fff6e0")
		);
	});

	return {
		row: {
			configId: 4111,
			levelName: "毕业以后",
			title: "当年上课干什么，后来就干什么！\n把12位同学送到自己的岗位",
			time: 240,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [-1125, -50], width: 740 },
		...itemScene(Level4111, {
			place: street({ width: 3000, without: ["tree", "lamp"] }),
			opensAt: [-1125, 0],
			things: () => [
				[-820, -420, 700, 1430].map((x) => higher(thing("", balloons).at(x, 360), 110)),
				// The second half is turned, so that the light meets at the seam, and overlaps a little: no gap shows.
				[-799, 799].map((x) => higher(thing("", curtain).at(x, 290).scaled(-Math.sign(x), 1), 60)),
				[-799, 799].map((x) =>
					thing("", platform)
						.at(x, SPOTS[0][1] - 378)
						.scaled(-Math.sign(x), 1),
				),
				SCREENS.map((x) =>
					higher(
						thing("", signboard({ style: "plaque", width: 246, height: 76, color: "#b8432f" }))
							.at(x - 186, 488)
							.holding(words("三年二班同学会", 31, [222, 60], 0xffe9b0).at(0, 3)),
						110,
					),
				),
				higher(
					thing("", blackboard)
						.at(SCREENS[0] + 10, 280)
						.holding(
							words("今日作业：吃饱", 50, [400, 60], 0xfdf6e0).at(0, 52),
							words("明天不用交", 38, [300, 50], 0xffd98a).at(-70, -34),
						),
					60,
				),
				higher(
					thing("", classPhoto)
						.at(SCREENS[1] + 20, 280)
						.holding(words("毕业照 没一个老实的", 38, [470, 50], 0x8a4a22).at(0, -110)),
					60,
				),
				names.map((_, i) => {
					const { x, y, size } = placeOf(i);
					return thing("", spotlight).at(x, y).scaled(size);
				}),
				names.filter((_, i) => !isAtTable(i)).flatMap(workplace),
				STANDING.map(({ name, place, y, size }) => {
					const { head, look, habit, now } = CLASS[name];
					// Whoever stands in for somebody wears his clothes.
					const { head: _, ...borrowed } = CLASS[names[place]].now;
					const one = person(
						name,
						head,
						{ ...look, ...borrowed },
						{ idle: habit, works: breathe({ face: "happy" }), cheers: cheer() },
						{ now: { hat: undefined, trim: undefined, bottom: undefined, ...now } },
					);
					return draggable(one.at(standsAt(place), y).scaled(size), name, {
						drag: tells(Level4111, "holdCall"),
					});
				}),
				[-799, 799].map((x, i) =>
					thing(i ? "table" : "first table", banquet)
						.with(Cover)
						.at(x, -525)
						.scaled(-Math.sign(x), 1),
				),
				names.filter((_, i) => isAtTable(i)).flatMap(workplace),
				// Large heads and what they eat: words from the next screen stand above them.
				SCREENS.slice(0, 2).map((x) => area("", x, -130, 740, 400).inSight()),
				person(
					"teacher",
					"old-woman",
					{ clothes: "suit", top: "brown", holds: icon("blue-book", 90), shadow: false },
					{ idle: laugh(), come: comeIn() },
				)
					.at(-705, -790)
					.scaled(1.2)
					.hidden(),
			],
			items: Object.fromEntries(
				names.map((name) => [
					name,
					{
						onto: [`at ${name}`, `tool of ${name}`],
						hint: `把${CLASS[name].seen}拖到“${CLASS[name].job}”的位置`,
						says: CLASS[name].proud,
					},
				]),
			),
			voices: {
				teacher: "oldWoman",
				...Object.fromEntries(
					names.map((name) => [name, /woman|girl/.test(CLASS[name].head) ? "girl" : "boy"]),
				),
			},
			lines: {
				1: ["snitch", "老师！开庭了，律师还在睡！"],
				...Object.fromEntries(
					[2, 13, 5, 16, 18, 20, 22, 7, 24, 26, 9, 11].map((line, i) => [
						line,
						[names[i], CLASS[names[i]].once],
					]),
				),
				4: ["", "走错岗位啦！看看这位上课都在干什么。"],
				15: ["", "换个人试试！当年的毛病，就是现在的本事。"],
				28: ["late", "老师，您看！我们……都没改！"],
				29: ["teacher", "好！……睡觉那位，床垫打几折？"],
			},
		}),
	};
});
