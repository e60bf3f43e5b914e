import { Level4048 } from "../../game/subLevelCode4/Level4048";
import { byHandle } from "../kit/byHandle";
import {
	breathe,
	cheer,
	type HeadName,
	headphones,
	hop,
	keeping,
	kneel,
	type Look,
	laugh,
	type Motion,
	nod,
	portrait,
	posing,
	type Stance,
	sulk,
	sweat,
	turnBack,
	wave,
} from "../kit/figures";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { oldRoof } from "../kit/oldRoof";
import { temple } from "../kit/places";
import { box, cutTo, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { steps } from "../scene/onSteps";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4048, () => {
	const FORK = picture(
		"fork",
		60,
		140,
		() =>
			line("M12 8V44Q12 62 30 62Q48 62 48 44V8M30 8V132", "#7d8b98", 12) + line("M30 70V128", "#c3ced8", 5),
	);
	const CHOPSTICKS = picture(
		"pair of chopsticks",
		80,
		150,
		() => line("M20 8L34 142M60 8L46 142", "#a8322c", 11) + line("M20 8L24 46M60 8L56 46", "#ffcf4a", 11),
	);
	const HANKY = picture(
		{ name: "checked handkerchief", held: hung() },
		120,
		120,
		() =>
			shape("M60 4L116 60L60 116L4 60z", "#ffffff") +
			line("M42 22L98 78M22 42L78 98M78 22L22 78M98 42L42 98", "#5b9de0", 7) +
			line("M60 4L116 60L60 116L4 60z", "#3f82c8", 5),
	);

	/** She wants to know who that is, and has a mirror for it. */
	const SPYING = byHandle(
		picture("mirror with an eye in it", 150, 230, () =>
			[
				line("M75 130V218", "#c98a2e", 20),
				disc(75, 74, 72, "#f0b93f"),
				disc(75, 74, 60, "#cfeaf6"),
				cutTo(20, 18, 110, 112, hang(portrait("girl", 150, { face: "sly" }), 55, 56)),
			].join(""),
		),
		0,
		0.38,
	);

	/** Who he is, what he misses, and how he looks and what he does once he has it. */
	const MASTERS: readonly (readonly [
		head: HeadName,
		look: Look,
		wants: string,
		gift: Look,
		glad: () => Motion,
	])[] = [
		[
			"man-beard",
			{ clothes: "robe", top: "green", build: "fat", holds: icon("sake", 120) },
			"本醉侠三天没喝……珍珠奶茶了。",
			{ holds: icon("bubble-tea", 130) },
			cheer,
		],
		[
			"woman-white-hair",
			{ clothes: "gown", top: "white", holds: icon("banjo", 190) },
			"吵死了！琴魔只听自己弹的。",
			{ hat: headphones() },
			nod,
		],
		[
			"woman",
			{ clothes: "gown", top: "sky", build: "thin" },
			"冰山女侠没害怕，是冷得发抖。",
			{ wears: scarf() },
			breathe,
		],
		[
			"man-cook",
			{ clothes: "robe", top: "orange", build: "fat" },
			"食神要点心、筷子、手帕，一样一样来。",
			{ holds: HANKY },
			laugh,
		],
		[
			"man-bald",
			{ clothes: "tunic", top: "grey", bottom: "navy" },
			"铁头侠的头再硬，也怕晒。",
			{ hat: icon("womans-hat", 150) },
			sulk,
		],
		[
			"man-curly-hair",
			{ clothes: "shirt", top: "teal", bottom: "beige" },
			"呼……睡罗汉……呼……叫不醒……",
			{ holds: icon("alarm-clock", 130) },
			sweat,
		],
		[
			"man-white-hair",
			{ clothes: "robe", top: "purple", build: "thin" },
			"谁拿了药王的筷子？！我怎么吃饭？",
			{ holds: FORK },
			wave,
		],
		[
			"girl",
			{ clothes: "robe", top: "rosy", build: "small", holds: SPYING, holdsIn: "left" },
			"哼，不给甜的，小师姑不理你。",
			{ holds: icon("lollipop", 130) },
			hop,
		],
	];

	/** Where each stands, and how large: on the step, and before it. */
	const PLACES = [
		[-284, -162, 0.84],
		[-100, -142, 0.8],
		[96, -142, 0.8],
		[276, -162, 0.82],
		[-272, 226, 0.62],
		[-96, 236, 0.6],
		[92, 236, 0.6],
		[268, 230, 0.66],
	] as const;

	/** None of them turns round, each in his own way. */
	const STANDS: readonly Stance[] = [
		{ handL: [70, 42], handR: [112, 96], lean: 3 },
		{ handL: [74, 190], handR: [132, 96], head: -4 },
		{ handL: [77, 3], handR: [70, 42], lean: -5, head: -6 },
		{ handL: [70, 42], handR: [128, 150], lean: 4, head: 6 },
		{ handL: [70, 42], handR: [66, 226], head: 7 },
		{ handL: [77, 3], handR: [77, 3], lean: -5, head: -13 },
		{ handL: [70, 42], handR: [112, 196], lean: -4 },
		{ handL: [112, 170], handR: [70, 42], lean: -5, head: 5 },
	];

	/** What they say to money. */
	const REFUSALS = [
		"金币？能换成珍珠吗？",
		"别晃！叮叮当当，吵死了。",
		"好冰的硬币。拿走！",
		"咬了一口，硌牙。不好吃。",
		"高手不收钱。（偷看了一眼）",
		"……呼……放枕头底下……不对，拿走！",
		"钱能当筷子使？不能？不要。",
		"里面是巧克力吗？不是？哼！",
	];

	/** On his knees he looks up to all of them. */
	const pleads = keeping(kneel({ face: "alarmed" }), {
		handL: [122, 150],
		handR: [122, 170],
		head: 8,
		free: { glance: "up", fixed: true },
	});

	/** Their school, quite in the light: it is what they look at. */
	const school = picture("school of the masters", 760, 560, () =>
		[
			box(60, 180, 640, 380, "#f6e3c4"),
			times(4, (i) => box(96 + i * 150, 236, 118, 324, "#ecd0a6", 6)),
			times(4, (i) =>
				line(
					`M${125 + i * 150} 236V560M${155 + i * 150} 236V560M${185 + i * 150} 236V560M${96 + i * 150} 300h118M${96 + i * 150} 370h118`,
					"#dcb98a",
					5,
				),
			),
			times(5, (i) => box(64 + i * 150, 180, 32, 380, "#d98a72", 3)),
			box(60, 180, 640, 34, "#cf7d66"),
			oldRoof(380, 190, 372, 150, "#7f9fa8"),
		].join(""),
	);

	return {
		row: {
			configId: 4048,
			levelName: "八大高手",
			title: "高手都背对着我！\n听他们缺什么，一个一个来",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 10], width: 740 },
		...itemScene(Level4048, {
			place: temple({ time: "day", only: ["trees"] }),
			things: () => [
				thing("", school).at(0, 480),
				steps({ rows: [230, 50, -132], from: -500, width: 1000, bottom: -230, tread: 34 }, "#c3b8ae"),
				MASTERS.map(([head, look, , gift, glad], i) =>
					person(
						`boy_${i + 1}`,
						head,
						look,
						{
							idle: posing(STANDS[i], { back: true }),
							turns: turnBack(),
							idle2: glad(),
						},
						{
							gift,
							kuaizi: { holds: CHOPSTICKS },
							shoupa: { holds: HANKY },
						},
					)
						.at(PLACES[i][0], PLACES[i][1])
						.scaled(PLACES[i][2])
						.inSight(),
				)
					// Who stands nearer covers the others.
					.sort((one, other) => (other.y ?? 0) - (one.y ?? 0)),
				thing("hezi", icon("wrapped-gift", 130)).at(222, -356),
				person(
					"girl",
					"boy",
					{ clothes: "uniform", top: "blue", bottom: "navy", build: "small" },
					{ idle: pleads, "4048_13": cheer(), "4048_15": breathe({ back: true }) },
					{ chazi: { holds: FORK, holdsIn: "left" } },
				)
					.at(0, -420)
					.scaled(1.26),
			],
			tray: { columns: 8, cell: 84 },
			items: {
				naicha: {
					look: "bubble-tea",
					hint: "第一位醉侠想喝什么？",
					says: "痛快！……珍珠堵住吸管了，用内力！",
				},
				erji: { look: "headphone", hint: "第二位嫌太吵", says: "安静了。徒儿，你说什么？听不见。" },
				weijin: { look: "scarf", hint: "第三位在发抖", says: "谢谢。……我不是感动，是鼻涕冻住了。" },
				dangao: { look: "moon-cake", onto: "boy_4" },
				kuaizi: { look: CHOPSTICKS, onto: "boy_4" },
				shoupa: {
					look: HANKY,
					hint: "食神：先点心，再借药王的筷子，最后借铁头侠的手帕",
					says: "吃饱擦嘴，才是礼貌！收你了！",
				},
				maozi: { look: "womans-hat", hint: "第五位怕晒", says: "蝴蝶结？……好看吗？不许笑！" },
				jiandao: { look: "scissors", onto: "hezi" },
				naozhong: {
					look: "alarm-clock",
					at: [222, -356],
					hint: "剪开礼盒，里面有个会响的",
					says: "叮铃铃！敌人来了？！……是早饭！",
				},
				"qian>girl": { look: "coin" },
				...Object.fromEntries(MASTERS.map((_, i) => [`qian>boy_${i + 1}`, {}])),
				chazi: {
					look: FORK,
					hint: "第七位没筷子。徒弟有叉子，先给他点饭钱",
					says: "西洋兵器？好用！面条别跑！",
				},
				tang: { look: "lollipop", hint: "最后一位最小，也最难哄", says: "甜的！好吧，叫我一声“师姑奶奶”。" },
			},
			voices: {
				girl: "boy",
				boy_1: "man",
				boy_2: "oldWoman",
				boy_3: "woman",
				boy_4: "man",
				boy_5: "man",
				boy_6: "man",
				boy_7: "oldMan",
				boy_8: "girl",
			},
			lines: {
				1: ["girl", "八位师父！求你们收我为徒！"],
				...Object.fromEntries(MASTERS.map(([, , wants], i) => [31 + i, [`boy_${i + 1}`, wants] as const])),
				...Object.fromEntries(REFUSALS.map((text, i) => [41 + i, [`boy_${i + 1}`, text] as const])),
				22: ["girl", "饭钱？给我的？那我的叉子借给师父！"],
				23: ["girl", "别急，还没轮到药王师父呢！"],
				24: ["girl", "这是我吃饭的家伙！……先给饭钱？"],
				25: ["boy_6", "呼……后背痒，往左一点……"],
				20: ["boy_4", "点心有了，拿什么夹？"],
				21: ["boy_4", "夹起来了！……掉袍子上了，手帕！"],
				13: ["girl", "你们背对着我，是在考验我吗？"],
				15: ["", "（师娘回来了）“刚才是谁在笑？”"],
				14: ["boy_1", "不是。……我们在罚站。师娘快回来了，你也站好。"],
			},
		}),
	};
});
