import { Level4070 } from "../../game/subLevelCode4/Level4070";
import {
	breathe,
	cheer,
	fingersRound,
	keeping,
	posing,
	shakeHead,
	shock,
	watching,
	wave,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { type IconName, icon } from "../kit/icons";
import { stage } from "../kit/places";
import { at, box, disc, drawing, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { counter, table } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

export default level(Level4070, () => {
	/** Each is glad on his own side, so that the other one's face stays free. */
	const GLAD = {
		nan: keeping(cheer(), { lean: 3, head: 5, handL: [20, 92], handR: [70, 44] }),
		nv: keeping(cheer(), { lean: -4, head: -4, handR: [72, 186] }),
	} as const;

	const HANDS_ON_HIPS = keeping(
		posing(
			{ handL: [68, 54], handR: [50, 36], lean: 4, head: -4 },
			{ face: "content", watches: "right", carries: true },
		),
		// An onion makes him cry for joy.
		{ yields: true },
	);

	const plate = icon("fork-and-knife-with-plate", 150);
	const dish = picture(
		"dinner",
		190,
		130,
		() =>
			oval(95, 96, 92, 26, "#d5dbe6") +
			oval(95, 90, 88, 22, "#ffffff") +
			hang(icon("poultry-leg", 110), 70, 56) +
			hang(icon("leafy-green", 70), 130, 66),
	);

	/** Who lives in her hat looks out of it. */
	const topHatWith = (...who: readonly IconName[]) =>
		picture(
			`top hat with ${who}`,
			180,
			190,
			() =>
				oval(90, 92, 56, 15, "#2c1c3d") +
				who.map((one, i) => hang(icon(one, 88), 90 + (i - (who.length - 1) / 2) * 62, 56)).join("") +
				shape("M34 90Q90 116 146 90L136 168H44z", "#523a72") +
				shape("M41 144Q90 160 139 144L136 168H44z", "#e8323c") +
				oval(90, 172, 86, 15, "#3a2750"),
		);

	/** What it is, whose, where it lies then; the hint, and what he and the other one say. */
	const THINGS = {
		guo: [
			"cooking",
			"nan",
			[-286, -232, 150],
			"圆圆的，平平的，要放火上",
			"我的锅！刚才我从里面抽出一条手帕。",
			"变！……变成荷包蛋了？",
		],
		mobang: [
			"magic-wand",
			"nv",
			null,
			"细细的，一挥就灵",
			"魔棒回来了！面条筷子也还你。",
			"用它搅汤？汤不见了！",
		],
		jidan: ["egg", "nan", [-196, -224, 64], "一敲就破", "鸡蛋！够做六碗蛋花汤。", "我从耳朵后面拿出……破了。"],
		pukepai: [
			"joker",
			"nv",
			[92, -234, 100],
			"五十四张",
			"随便抽一张！别看，是王牌。",
			"我切！……切成扑克丁。",
		],
		yang: [
			"onion",
			"nan",
			[-148, -210, 84],
			"切它会哭",
			"洋葱！我是高兴才哭的。",
			"呜呜……观众以为我演悲剧。",
		],
		gezi: ["dove", "nv", null, "袖子里飞出来的", "小白！你怎么在冰箱里？", "今天的主菜会飞？！"],
		yan: ["salt", "nan", [-92, -210, 84], "少了它没味道", "一小撮，味道就有了。", "撒点魔粉……咸的！"],
		shoutao: [
			"gloves",
			"nv",
			[262, -234, 96],
			"变戏法时戴的，不能沾油",
			"我的手套！手一空，什么都有。",
			"戴着它炸鸡腿？不行不行。",
		],
		mao: [
			"hot-pepper",
			"nan",
			[-46, -206, 92],
			"红红的，辣辣的",
			"灵魂来了！观众席准备水！",
			"喷火魔术？！……啊——真的喷火！",
		],
	} as const;

	/** It lies on a table, as the other one does on the other. */
	const flatCase = picture(
		"suitcase on a table",
		250,
		136,
		() =>
			box(4, 22, 242, 110, "#2f9fe0", 20) +
			shape("M10 30Q12 22 24 22H226Q238 22 240 30Q200 40 125 40T10 30z", "#174a73") +
			box(4, 74, 242, 8, "#1f76ad") +
			[46, 184].map((x) => box(x, 26, 20, 106, "#1f76ad") + box(x - 3, 66, 26, 24, "#ffd66b", 5)).join("") +
			line("M22 48H228", "#8fd3f7", 6) +
			line("M98 72V92Q98 100 106 100H144Q152 100 152 92V72", "#3a3340", 9),
	);
	/** What is in it has pushed its lid open. */
	const lid = picture(
		"lid of a suitcase",
		250,
		112,
		() =>
			shape("M4 112L20 16Q23 2 38 2H212Q227 2 230 16L246 112z", "#2f9fe0") +
			shape("M20 112L34 24Q36 16 46 16H204Q214 16 216 24L230 112z", "#f0cfa0") +
			line("M30 62L220 62M125 16V112", "#d9ab74", 5) +
			shape("M56 74H104V112H56zM146 74H194V112H146z", "#e0b888"),
	);
	/** It looks out of the magician's luggage. */
	const spoon = picture(
		"wooden spoon",
		60,
		150,
		() =>
			line("M30 60V146", "#a8672f", 12) + oval(30, 36, 24, 34, "#c98748") + oval(30, 36, 15, 23, "#a8672f"),
	);
	/** They lie over the edge of what somebody holds open. */
	const fingers = picture("fingers over an edge", 54, 34, () => at(27, 5, fingersRound(), 1.1));
	/** The first row, from behind: nobody has ever seen such a show. */
	const audience = drawing("first row of the audience", 760, 460, () =>
		(
			[
				[52, 100, 58, "bun"],
				[196, 124, 52, "short"],
				[328, 138, 46, "tails"],
				[452, 128, 50, "cap"],
				[582, 118, 52, "curls"],
				[708, 96, 60, "short"],
			] as const
		)
			.map(([x, y, r, hair]) => {
				const [dim, lit] = ["#3b2036", "#a85a5c"];
				const grown = {
					bun: disc(x, y - r * 1.15, r * 0.42, lit) + disc(x, y - r * 1.06, r * 0.42, dim),
					short: "",
					tails: [-1, 1]
						.map((side) => oval(x + side * r * 1.25, y + r * 0.25, r * 0.32, r * 0.6, dim))
						.join(""),
					cap: shape(
						`M${x - r * 1.02} ${y - r * 0.2}Q${x - r} ${y - r * 1.25} ${x} ${y - r * 1.25}T${x + r * 1.02} ${y - r * 0.2}z`,
						"#6a3350",
					),
					curls: times(7, (i) =>
						disc(
							x + r * Math.cos((i * Math.PI) / 6),
							y - r * 0.85 * Math.sin((i * Math.PI) / 6),
							r * 0.38,
							dim,
						),
					),
				}[hair];
				return (
					// The stage lights them from the front.
					shape(
						`M${x - r * 1.7} 460Q${x - r * 1.7} ${y + r * 1.2} ${x} ${y + r * 0.9}Q${x + r * 1.7} ${y + r * 1.2} ${x + r * 1.7} 460z`,
						"#2c1729",
					) +
					[-1, 1]
						.map((side) => oval(x + side * r * 0.94, y + r * 0.2, r * 0.16, r * 0.24, "#7a4450"))
						.join("") +
					oval(x, y - 4, r * 0.92, r, lit) +
					oval(x, y + 2, r * 0.93, r * 0.99, dim) +
					grown
				);
			})
			.join(""),
	);
	/** They are about to go on. */
	const limelight = drawing("limelight of two", 760, 800, () =>
		faint(0.16, shape("M150 0H230L370 800H10zM530 0H610L750 800H390z", "#fff2bd")),
	);

	/** Both have the same. */
	const suitcase = picture(
		"suitcase on the floor",
		290,
		290,
		() => faint(0.3, oval(145, 254, 92, 15, "#3a1420")) + hang(icon("luggage", 270), 145, 137),
	);

	return {
		row: {
			configId: 4070,
			levelName: "拿错箱子了",
			title: "厨师和魔术师拿错了箱子！\n还给他们，兔子放到最后",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4070, {
			place: stage({ only: ["valance"] }),
			things: (acts) => [
				higher(banner("厨艺和魔术", 0, 462, "#4a3f8f"), 228),
				thing("", limelight).at(0, 130),
				nearer(
					person(
						"nan",
						"man-cook",
						{ clothes: "apron", top: "white" },
						{
							...acts("nan"),
							idle: posing(
								{ handL: [68, 54], handR: [50, 36], lean: 6, head: -12, headUp: -10 },
								{ face: "shocked", watches: "down right", carries: true },
							),
							later: HANDS_ON_HIPS,
							eased: HANDS_ON_HIPS,
							"4070_no": shakeHead(),
							"4070_lose": posing(
								{ handL: [62, 76], handR: [66, 54], head: 6 },
								{ face: "happy", looks: "left", thing: icon("rabbit", 140), side: "left" },
							),
							// Below his face, whatever is on the plate.
							"4070_win": posing({ handL: [34, 74], handR: [34, 74], head: 5 }, { face: "happy" }),
							"4070_gone": posing(
								{ handL: [34, 74], handR: [34, 74], head: -8 },
								{ face: "shocked", watches: "down" },
							),
						},
						{ yang: { face: "moved" }, dish: { holds: dish }, nothing: { holds: plate } },
					)
						.at(-178, -298)
						.scaled(1.42),
					1.1,
				),
				thing("", counter({ width: 350, height: 200 })).at(-180, -348),
				nearer(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "suit", top: "purple", hat: icon("top-hat", 160) },
						{
							...acts("nv"),
							idle: posing(
								{ handL: [70, 80], handR: [26, 112], lean: 4, head: 5 },
								{ face: "pondering", watches: "down left" },
							),
							"4070_no": shakeHead(),
							"4070_win": wave(),
							"4070_gone": shock(),
						},
						{
							mobang: { holds: icon("magic-wand", 110) },
							gezi: { hat: topHatWith("dove") },
							early: { hat: topHatWith("rabbit-face") },
							tuzi: { hat: topHatWith("dove", "rabbit-face") },
						},
					)
						.at(200, -330)
						.scaled(1.26),
					1.1,
				),
				thing("", table({ width: 320, height: 190, cloth: "#3c3f8f" })).at(178, -370),
				group(
					"cases",
					thing("", lid).at(-180, -122).scaled(0.92, 0.8),
					animal("", "rabbit-face", { size: 220 }, { idle: watching("up left", breathe()) }).at(-160, -200),
					thing("", flatCase).at(-180, -198).scaled(0.92, 0.8),
					thing("", lid).at(178, -148).scaled(0.92, 0.8),
					thing("", spoon).at(210, -120).turned(16),
					thing("", flatCase).at(178, -224).scaled(0.92, 0.8),
					[-272, -88, 86].map((x) => thing("", fingers).at(x, x > 0 ? -106 : -80)),
				),
				thing("", audience).at(0, -620),
				group("xiangzi", thing("", suitcase).at(-212, -372), thing("", suitcase).at(212, -372)).hidden(),
			],
			tray: { columns: 5, cell: 102 },
			speaker: "nan",
			items: {
				...Object.fromEntries(
					Object.entries(THINGS).flatMap(([key, [look, owner, lies, hint, thanks, wonders]]) => {
						const other = owner === "nan" ? "nv" : "nan";
						return [
							[
								`${key}>${owner}`,
								{
									look,
									hint,
									plays: GLAD[owner],
									lands: lies
										? {
												at: [lies[0], lies[1]] as const,
												size: lies[2],
												// A pan doesn't stand on its edge.
												...(key === "guo" && { look: flat(icon("cooking", 150)) }),
											}
										: undefined,
									says: [[owner, thanks]] as const,
								},
							],
							[`${key}>${other}`, { says: [[other, wonders]] as const }],
						];
					}),
				),
				"tuzi>nv": {
					look: "rabbit",
					hint: "别的都还清了，再请它出场",
					plays: GLAD.nv,
					says: [["nv", "三，二，一——变！是活的！没熟！"]],
				},
				"tuzi>nan": { says: [["nan", "今天特价：红烧……它怎么给我鞠躬？"]] },
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				31: ["nv", "别给他！他是厨师！！"],
				29: ["nv", "等等！别的先还完，它压轴！"],
				1: ["nan", "我的锅里怎么有只鸽子？！"],
				25: ["nv", "咦，我的兔子变成了勺子？"],
				26: ["nan", "兔子在我这儿！我们拿错箱子了！"],
				28: ["nv", "那是我的搭档！！！"],
				22: ["nan", "演完了，请大家吃饭！"],
				24: ["nan", "菜呢？！我的菜呢？！"],
				27: ["nv", "这次真不是我变的……兔子在打嗝。"],
				23: ["nv", "兔子出来了！……可别的道具呢？观众走了……"],
			},
		}),
	};
});
