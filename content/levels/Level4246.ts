import { Level4246 } from "../../game/subLevelCode4/Level4246";
import { drink, type HeadName, type Look, laugh, posing, shock } from "../kit/figures";
import { grip } from "../kit/handle";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { waitingHall } from "../kit/places";
import { box, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { crate } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { textButton } from "../scene/textButton";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/** What must stay here; it lies in the bag, unless it is somewhere on its owner. */
type Packed = readonly [look: IconName, says: string, hint: string, on?: readonly [x: number, y: number]];

export default level(Level4246, () => {
	const tricorne = picture(
		"pirate's hat",
		230,
		120,
		() =>
			shape("M6 92Q24 78 40 50Q70 4 115 4T190 50Q206 78 224 92Q170 120 115 116T6 92z", "#2c2838") +
			line("M10 91Q28 78 44 52Q72 10 115 10T186 52Q202 78 220 91", "#e2b04a", 7) +
			disc(115, 54, 21, "#fff6e6") +
			box(103, 66, 24, 17, "#fff6e6", 5) +
			disc(107, 55, 6, "#2c2838") +
			disc(123, 55, 6, "#2c2838") +
			line("M111 74V83M119 74V83", "#2c2838", 3),
	);
	const GUESTS: readonly (readonly [
		head: HeadName,
		look: Look,
		things: readonly Packed[],
		fine: readonly (readonly [look: IconName, says: string])[],
	])[] = [
		[
			"man-beard",
			{ clothes: "sporty", top: "red", pattern: "stripes", hat: tricorne },
			[
				["wine-glass", "红酒？这是……熟透的葡萄汁！", "海盗手里那杯红酒", [-300, -150]],
				["bomb", "保龄球！带线的保龄球。", "海盗包里的炸弹"],
				["parrot", "它有票！它自己说的。", "海盗肩上那只鹦鹉", [-254, -62]],
			],
			[
				["socks", "袜子也查？三天没洗，算武器吗？"],
				["toothbrush", "海盗就不能刷牙？"],
			],
		],
		[
			"woman-mage",
			{ clothes: "robe", top: "purple" },
			[
				["glass-of-milk", "液体不能带？我喝光！……嗝。", "女巫手边那杯牛奶", [-300, -190]],
				["broom", "我的备用飞机，万一你们晚点。", "女巫包里的扫帚"],
				["frog", "他是我男朋友，昨天还是人。", "女巫包里的青蛙"],
			],
			[
				["womans-hat", "普通帽子！兔子昨天跑了。"],
				["open-book", "菜谱而已！青蛙那页我撕了。"],
			],
		],
		[
			"old-woman",
			{ clothes: "robe", top: "brown" },
			[
				["kitchen-knife", "儿子家的刀不快！", "奶奶包里那把菜刀"],
				["rooster", "活的才新鲜！嘘，别叫！", "奶奶包里的公鸡"],
				["firecracker", "鞭炮！落地了，给大家听个响。", "奶奶包里的鞭炮"],
			],
			[
				["glasses", "收了眼镜，我怎么找登机口？"],
				["dumpling", "饺子！机长也有份。"],
			],
		],
		[
			"man-bald",
			{ clothes: "sporty", top: "purple", skin: "green", hat: overHead(icon("alien", 250)) },
			[
				["flying-saucer", "折叠的，能上飞机。", "外星人包里的飞碟"],
				["satellite-antenna", "我要给家里打电话。", "外星人包里的天线"],
				["cow", "路上捡的。", "外星人包里的奶牛"],
			],
			[
				["t-shirt", "地球特产！可惜只有两只袖子。"],
				["headphone", "我没耳朵，戴着好看。"],
			],
		],
		[
			"man-bald",
			{ clothes: "overalls", top: "orange" },
			[
				["carpentry-saw", "飞机晚点，我自己修！", "光头包里的锯子"],
				["wrench", "这是发卡！……虽然我没头发。", "光头头顶上那把扳手", [-180, 84]],
				["oil-drum", "汽油自带，怕你们不够。", "光头包里的油桶"],
			],
			[
				["hair-pick", "梳子！人总得有点梦想。"],
				["light-bulb", "灯泡！跟我只是长得像。"],
			],
		],
	];
	/** A bag under it hides nothing, however small. */
	const lens = picture({ name: "magnifying glass", tells: true }, 600, 200, () =>
		[
			box(0, 0, 600, 200, "#b5812c", 100) + box(4, 2, 592, 190, "#f2c14e", 95),
			box(18, 16, 564, 168, "#cdeef5", 84),
			box(242, 20, 116, 48, "#7fb9cc", 18) + box(256, 32, 88, 40, "#cdeef5", 10),
			box(48, 44, 504, 132, "#7fb9cc", 60) + box(56, 52, 488, 116, "#a8dbe8", 54),
			line("M44 74Q60 36 104 28", "#ffffff", 11),
		].join(""),
	);
	const handle = picture(
		"handle of the magnifying glass",
		140,
		180,
		() =>
			line("M16 16L52 62", "#b5812c", 30) +
			line("M56 68L114 148", "#6f3d22", 44) +
			line("M52 70L104 142", "#a8623a", 14),
	);
	/** It looks into whatever goes through it, and holds the magnifying glass up. */
	const machine = picture("x-ray machine", 760, 470, () =>
		[
			box(250, 0, 26, 130, "#8d97ab", 5) + box(484, 0, 26, 130, "#7d879c", 5),
			// The belt and its rollers.
			box(0, 352, 760, 58, "#5b6478", 14) + box(0, 346, 760, 22, "#3c4354", 8),
			times(13, (i) => disc(32 + i * 58, 386, 15, "#8d97ab") + disc(32 + i * 58, 386, 6, "#c9d0dc")),
			[70, 350, 660].map((x) => box(x, 408, 28, 62, "#7d879c", 4)).join(""),
			hang(icon("luggage", 150), 96, 284),
			box(170, 110, 420, 244, "#b9c4d6", 34) + box(170, 110, 420, 46, "#d6deea", 22),
			box(220, 186, 320, 164, "#2c3344", 18),
			// Its curtain of rubber.
			times(8, (i) => box(224 + i * 39.5, 186, 36, 118 + (i % 3) * 9, i % 2 ? "#4a546c" : "#566180", 6)),
			disc(206, 134, 9, "#5fe07a") + disc(234, 134, 9, "#ffcf4a"),
		].join(""),
	);
	/** One for each thing that has been found. */
	const lamps = picture(
		{ name: "three lamps", flies: true },
		150,
		60,
		() => box(0, 0, 150, 60, "#33374a", 20) + box(8, 6, 134, 8, "#5b6478", 4),
	);
	const lamp = (color: string) =>
		picture({ name: `lamp ${color}`, flies: true }, 30, 30, () => disc(15, 15, 14, color));
	/** Where things lie in a bag: what is fine lies among the others, and elsewhere in each. */
	const ORDERS = [
		[3, 0, 4, 1, 2],
		[4, 1, 3, 0, 2],
		[1, 3, 0, 2, 4],
		[0, 4, 3, 2, 1],
		[2, 3, 4, 1, 0],
	] as const;
	/** It hums at whatever is metal, and at parrots. */
	const detector = picture(
		{ name: "hand detector", held: grip(0.08, 0.08) },
		150,
		150,
		() =>
			line("M75 75L100 100", "#22252f", 17) +
			line("M24 24L62 62", "#2f3442", 30) +
			line("M24 24L58 58", "#4d5568", 12) +
			disc(64, 64, 6, "#ff5a4f"),
	);
	/** Her nose has never been wrong. */
	const suspects = posing({ lean: 4, head: 6, handL: [112, 84], handR: [70, 42], legR: 10 }, { face: "sly" });
	const pleads = posing(
		{ lean: 6, head: -7, handL: [96, 120], handR: [74, 44], legL: -6 },
		{ face: "worried", looks: "right" },
	);
	/** Milk is no trouble once it is gone. */
	const glass = (left: number) =>
		picture(
			`glass with ${left} of milk`,
			92,
			110,
			() =>
				shape("M14 6H78L70 104H22z", "#d3e8f4") +
				shape(`M${22 - left * 0.08} ${100 - left}H${70 + left * 0.08}L69 100H23z`, "#ffffff") +
				line("M20 14L26 96", "#f4fbff", 5) +
				line("M14 6H78", "#aecbdc", 4),
		);
	const guest = (number: number) => {
		const [who, look, things, fine] = GUESTS[number - 1];
		const packed = ORDERS[number - 1].filter((place) => !things[place]?.[3]);
		const one = (place: number, at: readonly [number, number]) =>
			thing(
				place < 3 ? `p${3 * (number - 1) + place + 1}` : `fine${2 * (number - 1) + place - 2}`,
				icon((things[place] ?? fine[place - 3])[0], 112),
			).at(...at);
		return group(
			`ke${number}`,
			person(`ren${number}`, who, look, {
				idle: pleads,
				idle3: drink({ thing: glass(46) }),
				idle4: posing(
					{ lean: 6, head: -7, handL: [96, 120], handR: [74, 44], legL: -6 },
					{ face: "happy", thing: glass(5) },
				),
			})
				.at(-180, -375)
				.scaled(1.12),
			packed.map((place, i) =>
				one(place, [(i - (packed.length - 1) / 2) * (packed.length > 4 ? 102 : 116), 342]),
			),
			things.flatMap(([, , , on], place) => (on ? one(place, on) : [])),
			textButton(`fangxing${number}`, "放行", 220, "green").at(-145, -465),
			thing("", lamps).at(0, 232).inSight(),
			[0, 1, 2].map((i) =>
				twoLooks(`lamp p${3 * (number - 1) + i + 1}`, lamp("#5d6685"), lamp("#5fe07a")).at(-42 + i * 42, 230),
			),
		).hidden();
	};

	return {
		row: {
			configId: 4246,
			levelName: "行李过安检",
			title: "每人有三样不能带！\n全点出来，再按绿钮放行",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4246, {
			place: waitingHall({ only: ["windows"], time: "dusk" }),
			things: () => [
				motto("晚点很准时", "blue", 116),
				thing("", machine).at(0, 52),
				thing("", handle).at(306, 218),
				thing("", unlit(lens)).at(0, 352),
				[1, 2, 3, 4, 5].map(guest),
				thing("piao", icon("ticket", 90)).turned(-20).at(88, 150).hidden(),
				person(
					"nan1",
					"man-police-officer",
					{ clothes: "uniform", top: "navy", holds: detector, holdsIn: "left" },
					{ idle: suspects, idle2: shock(), idle3: laugh() },
				)
					.at(-20, -385)
					.scaled(1.2),
				thing("", crate({ width: 330, height: 130, style: "wood" }))
					.at(208, -468)
					.holding(words("没收", 56, [200, 70], 0xfff0d2)),
				group(
					"heap",
					GUESTS.flatMap(([, , things], guest) =>
						things.map(([look], i) => {
							const place = 3 * guest + i;
							const row = Math.floor(place / 5);
							// It leans on what lies there already.
							const leans = look === "broom";
							return (
								thing(`taken p${place + 1}`, leans ? otherWay(icon(look, 84)) : icon(look, 84))
									// Two rows on its lid, and the last one on them.
									.at(206 + ((place % 5) - 2) * (60 - 9 * row) - (leans ? 62 : 0), -372 + [0, 22, 58][row])
									.hidden()
							);
						}),
					).reverse(),
				),
			],
			items: {
				...Object.fromEntries(
					GUESTS.flatMap(([, , things], guest) =>
						things.map(([, says, hint], i) => [
							`p${3 * guest + i + 1}`,
							{
								by: "tap" as const,
								hint: `点一下${hint}`,
								says: [[`ren${guest + 1}`, says]] as const,
							},
						]),
					),
				),
				...Object.fromEntries(
					GUESTS.flatMap(([, , , fine], guest) =>
						fine.map(([, says], i) => [
							`fine${2 * guest + i + 1}`,
							{ by: "tap" as const, says: [[`ren${guest + 1}`, says]] as const },
						]),
					),
				),
				fangxing1: { by: "tap" },
				fangxing2: { by: "tap" },
				fangxing3: { by: "tap" },
				fangxing4: { by: "tap" },
				fangxing5: { by: "tap", hint: "每人的三样都点完，就点绿色的“放行”" },
			},
			voices: {
				"taken p3": "animal",
				nan1: "man",
				ren1: "man",
				ren2: "woman",
				ren3: "oldWoman",
				ren4: "monster",
				ren5: "oldMan",
			},
			lines: {
				1: ["nan1", "下一位！包里、身上，都要查！"],
				17: ["nan1", "嘀嘀嘀！有人带了违禁品上飞机！全体下来！"],
				20: ["nan1", "嘀嘀！……糟了，他走远了，还漏了东西！"],
				19: effect("drink", "4246_milk"),
				18: ["nan1", "都查完了！没收的东西……够我开个动物园。"],
				21: ["taken p3", "我有票！我真有票！"],
			},
		}),
	};
});
