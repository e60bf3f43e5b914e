import type { Picture } from "../../engine";
import { Level4223 } from "../../game/subLevelCode4/Level4223";
import {
	adore,
	ail,
	breathe,
	cheer,
	cry,
	drink,
	holding,
	inTwoHands,
	kneel,
	type Motion,
	nod,
	posing,
	shake,
	shiver,
	shock,
	sweat,
	think,
	wider,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { laid } from "../kit/handle";
import { icon } from "../kit/icons";
import { hospital } from "../kit/places";
import { at, box, cutTo, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { fishBowl, spade, tweezers } from "../kit/things";
import { drinkingStraw } from "../kit/things/drinkingStraw";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { on } from "../scene/landing";
import { person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4223, () => {
	/** What is left of it. */
	const cake = picture(
		"cake on a plate",
		150,
		120,
		() =>
			oval(75, 100, 74, 17, "#c9d3de") +
			oval(75, 95, 74, 17, "#ffffff") +
			at(24, 0, markup(icon("shortcake", 104))),
	);
	const plunger = picture(
		"plunger",
		100,
		100,
		() =>
			line("M70 10L44 56", "#d9a766", 12) + disc(36, 72, 26, "#f0464d") + box(8, 74, 56, 18, "#c4282e", 8),
	);
	/** On its line, and as large as what is to be caught. */
	const fishHook = picture(
		"fish hook",
		80,
		110,
		() =>
			line("M52 2V16", "#e8f1f6", 5) +
			line("M52 24V70Q52 98 30 98T12 72V60", "#5b6b82", 11) +
			line("M52 26V70Q52 94 32 95", "#aebccb", 4) +
			shape("M12 40L26 66L12 60L2 70z", "#5b6b82") +
			disc(52, 20, 9, "#5b6b82") +
			disc(52, 20, 4, "#f0464d"),
	);
	const glass = picture(
		"glass",
		80,
		100,
		() =>
			shape("M4 4H76L66 96H14z", "#cfeefa") +
			shape("M10 44H70L65 90H15z", "#8fd0f0") +
			line("M18 14L23 76", "#ffffff", 7),
	);
	/** Without its strap, which would hang over his eyes. */
	const helmet = picture("helmet", 180, 112, () =>
		cutTo(0, 0, 180, 112, markup(icon("rescue-workers-helmet", 180))),
	);
	const strip = picture(
		{ name: "power strip", held: laid(0.14) },
		100,
		100,
		() =>
			box(4, 34, 78, 34, "#ffcf4a", 8) +
			[22, 44, 66].map((x) => disc(x, 51, 8, "#5b6b82")).join("") +
			line("M82 51Q98 50 94 80", "#33415c", 7),
	);

	/** Eight of them, and a key. */
	const coins = picture(
		{ name: "coins and a key", tells: true },
		110,
		100,
		() =>
			times(8, (i) => {
				const row = i < 4 ? 0 : i < 7 ? 1 : 2;
				const x = 20 + (i - [0, 4, 7][row]) * 23 + row * 12;
				return hang(icon("coin", 34), x, 82 - row * 20);
			}) + hang(icon("key", 46), 84, 30),
	);

	/** Three microbes at a table; the place in front is free. */
	const mahjong = picture({ name: "game of three", tells: true }, 195, 143, () => {
		const player = (x: number, y: number, color: string) =>
			disc(x, y, 19, color) +
			[-7, 7].map((eye) => disc(x + eye, y - 3, 5, "#ffffff") + disc(x + eye, y - 2, 2, "#2b211c")).join("") +
			line(`M${x - 6} ${y + 8}Q${x} ${y + 12} ${x + 6} ${y + 8}`, "#2b211c", 3);
		return at(
			0,
			0,
			player(75, 20, "#b98aec") +
				player(20, 48, "#f58f7a") +
				player(130, 48, "#f2b84a") +
				line("M44 74L36 106M106 74L114 106", "#8a5a35", 9) +
				shape("M44 34H106L126 80H24z", "#8a5a35") +
				shape("M48 38H102L118 75H32z", "#3f9a68") +
				times(3, (i) => box(50 + i * 18, 48, 13, 17, "#fffaf0", 3) + disc(56 + i * 18, 56, 3, "#e5343c")),
			1.3,
		);
	});

	/** What comes out of him instead of the ring, and where on the floor it stays. */
	const outOfHim: Readonly<Record<string, readonly [look: Picture, x: number, y: number]>> = {
		tuo_xie: [flat(icon("thong-sandal", 130), 60), -46, -222],
		fa_piao: [flat(icon("receipt", 120), 60), 62, -236],
		yu_gang: [fishBowl(), 0, -272],
		ying_bi: [coins, 140, -308],
		mi_fan: [icon("cooked-rice", 120), -136, -300],
		zhuozi: [mahjong, 6, -312],
	};

	/** He has been told to open his mouth, and keeps it open. */
	const OPEN = { face: "startled" } as const;

	type Step = readonly [look: Picture, plays: Motion, hint: string, says: string, who?: "nan"];
	/** The tools in their turn, with what he does then. */
	const steps: readonly Step[] = [
		[glass, nod(OPEN), "玻璃杯给他，贴在肚子上听", "肚子里在唱歌！跑调了，是他的声音。"],
		[fishHook, shock(), "鱼钩给他，往下钓", "钓到了！……一只拖鞋？"],
		[tweezers(), shiver(OPEN), "镊子给他，把刺夹出来", "不是刺，是牙签。三根。还有一张发票。"],
		[plunger, shake({ length: 1.6, ...OPEN }), "马桶吸给他，通一通", "噗——通了！飞出来一个鱼缸！"],
		[icon("tropical-fish"), ail(OPEN), "小鱼给他，派下去找", "鱼说：里面信号满格，它不回来了。"],
		[icon("magnet"), shock(), "吸铁石给他，吸一吸", "吸出来八个硬币！爸爸的钥匙也在！"],
		[spade(), sweat(OPEN), "铲子给他，铲掉米饭", "够炒一盘蛋炒饭了。"],
		[drinkingStraw, drink(), "吸管给他，把汤喝掉", "咕噜咕噜……嗯，香菜味。", "nan"],
		[strip, adore({ face: "shocked" }), "黄色插排给他，里面太黑", "灯亮了！……谁在里面打麻将？"],
		[icon("rat"), think(OPEN), "老鼠拖到地上的麻将桌，三缺一", "老鼠赢了两把，把戒指赢回来啦！"],
		[icon("rescue-workers-helmet"), shock(), "头盔给女人戴上，小心头", "嗖——接住了！"],
	];
	/** The rat joins the game. */
	const GAME = steps.length - 2;
	/** What else takes a tool: the slipper with the thorn, and the empty bowl. She asks for all of them, and wears the helmet. */
	const ALSO: Readonly<Record<number, readonly string[]>> = {
		2: ["tuo_xie"],
		4: ["yu_gang"],
	};
	const motions = Object.fromEntries(
		// The rat sits at the table, and the helmet is hers.
		steps.map(([look, plays], i) => [`4223_${i + 3}`, i < GAME ? holding(look, plays) : plays]),
	);
	const rests = Object.fromEntries(
		steps.map((_, i) => [`idle4223_${i + 3}`, i % 2 ? sweat(OPEN) : ail(OPEN)]),
	);

	/** No doubt where it is. */
	const xRay = picture("x-ray", 270, 290, () => {
		const ribs = [0, 1, 2, 3]
			.map((i) => {
				const [y, wide] = [78 + i * 25, 58 + i * 7 - (i > 2 ? 10 : 0)];
				return `M129 ${y}Q${129 - wide} ${y - 12} ${131 - wide} ${y + 22}M141 ${y}Q${141 + wide} ${y - 12} ${139 + wide} ${y + 22}`;
			})
			.join("");
		return (
			box(0, 0, 270, 290, "#e8f1f0", 14) +
			box(12, 12, 246, 266, "#16324f", 8) +
			shape("M104 12H166V36Q226 44 232 92L222 278H48L38 92Q44 44 104 36z", "#2b5478") +
			box(127, 16, 16, 250, "#bfe0f2", 6) +
			line(ribs, "#bfe0f2", 9) +
			line("M124 50Q90 44 58 66M146 50Q180 44 212 66", "#bfe0f2", 10) +
			oval(152, 222, 62, 40, "#4d7fa6")
		);
	});

	return {
		row: {
			configId: 4223,
			levelName: "吞下去的戒指",
			title: "求婚戒指被吞了！听她的，一步步取出来",
			time: 300,
			tipType: "E",
		},
		...barScene(Level4223, {
			place: hospital({ seed: 7, without: ["window"] }),
			things: [
				// It tells where the ring is.
				higher(
					thing("x_guang", xRay)
						.at(-165, 395)
						.inSight()
						.holding(thing("ring", icon("ring", 66)).at(23, -75)),
					150,
				),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "frock", top: "pink" },
						{
							idle: posing({ handL: [72, 42], handR: [112, 140], lean: -3, head: -3 }, { face: "angry" }),
							idle_zhengjing: think,
							idle_yes: adore,
							catches: cheer({ thing: icon("ring", 90), face: "loving" }),
							stunned: shock,
						},
						{ tou_kui: { hat: helmet } },
					)
						.at(-200, -250)
						.scaled(1.25),
					1.1,
				),
				nearer(
					person(
						"nan",
						"man",
						{ clothes: "suit", top: "navy" },
						{
							...motions,
							...rests,
							idle: posing(
								{ handL: [8, 128], handR: [84, 78], lean: -7, head: -8 },
								{ face: "stuffed", thing: inTwoHands(cake, 0.36, 0.32) },
							),
							"4223_2": cry({ face: "shocked", length: 1.4 }),
							idle4223_14: breathe,
							swells: wider(0.15, sweat({ face: "shocked" })),
							"4223_14": kneel({ thing: icon("ring", 80), length: 1.6 }),
						},
					)
						.at(186, -250)
						.scaled(1.25),
					1.1,
				),
				Object.entries(outOfHim).flatMap(([name, [look, x, y]]) => [
					area(`${name} lies`, x, y, 10, 10),
					thing(name, look).at(x, y).hidden(),
				]),
				on("nan", area("zui", 193, 110, 190, 200)),
			],
			onto: "nan",
			speaker: "nv",
			items: {
				zui: { by: "tap", hint: "点一下他的嘴巴，让他张嘴" },
				...Object.fromEntries(
					steps.map(([look, , hint, says, who = "nv"], i) => [
						i + 1,
						{
							look,
							hint,
							says: [[who, says]],
							onto: i === GAME ? ["zhuozi"] : ["nan", "nv", ...(ALSO[i] ?? [])],
							...(i === GAME ? { lands: { at: [14, -352], size: 64 } } : {}),
						},
					]),
				),
			},
			voices: { nv: "woman", nan: "man" },
			lines: {
				1: ["nan", "嫁给我吧！戒指在蛋糕……我刚才吃了蛋糕。"],
				2: ["nv", "张嘴！让我看看！"],
				22: ["nv", "咦，肚子里有声音。拿什么听呢？"],
				3: ["nv", "戒指沉下去了！得把它钓上来。"],
				4: ["nv", "拖鞋里有根刺，夹出来看看。"],
				6: ["nv", "堵住了！咱家厕所堵了用什么来着？"],
				8: ["nv", "鱼缸都有了，派谁下去找？"],
				9: ["nv", "戒指是金属的，能不能吸上来？"],
				10: ["nv", "底下全是米饭！你早饭吃了几碗？"],
				12: ["nv", "还有半桶汤，快喝掉一点！"],
				13: ["nv", "里面黑漆漆的，拉根电线进去。"],
				14: ["nv", "戒指被他们当赌注了！还说三缺一？"],
				16: ["nv", "要弹出来了！先戴好，别砸到头！"],
				18: effect("splash", "4223_fish"),
				19: effect("drink", "4223_soup"),
				20: effect("ding", "4223_light"),
				21: effect("pop", "4223_aah"),
				29: ["nan", "嫁给我！……戒指有点香菜味。"],
				30: ["nv", "嫁！……你先去刷牙。"],
				31: ["nan", "嗝——！……工具箱，我也咽下去了。"],
			},
		}),
	};
});
