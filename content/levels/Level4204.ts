import { Level4204, MOON } from "../../game/subLevelCode4/Level4204";
import {
	adore,
	cheer,
	cry,
	dance,
	fly,
	greet,
	laugh,
	nod,
	posing,
	runOff,
	shiver,
	shock,
	sulk,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { graveyard } from "../kit/places";
import { box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bush, crow, tree } from "../kit/things";
import { toned } from "../kit/toned";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level4204, () => {
	const ring = (x: number, y: number, width: number, height: number, color: string) =>
		line(
			`M${x - width} ${y}A${width} ${height} 0 1 0 ${x + width} ${y}A${width} ${height} 0 1 0 ${x - width} ${y}`,
			color,
			9,
		);

	/** Cut out of a sweet potato, with its skin for gums. */
	const fangs = picture(
		"fangs",
		92,
		70,
		() =>
			box(4, 6, 84, 34, "#a8396b", 16) +
			times(5, (i) => box(12 + i * 14, 22, 12, i === 1 || i === 3 ? 42 : 20, "#ffc861", 5)),
	);

	/** One at the end of each branch. */
	const apples = picture("apples", 230, 130, () =>
		[
			[37, 100],
			[99, 36],
			[156, 72],
			[202, 98],
		]
			.map(([x = 0, y = 0]) => hang(icon("red-apple", 54), x, y))
			.join(""),
	);

	/** Long green hair, for a head that has none. */
	const hair = picture(
		"hair of vines",
		280,
		210,
		() =>
			shape("M36 110Q40 6 140 6Q240 6 244 110Q200 44 140 46Q80 44 36 110z", "#3f8a4a") +
			times(8, (i) => {
				// The outer ones begin lower, where the crown of it ends.
				const inner = Math.min(i, 7 - i);
				const x = i < 4 ? 40 + inner * 9 : 240 - inner * 9;
				return (
					line(
						`M${x} ${88 - inner * 9}Q${x - 10} 120 ${x + 4} ${180 - (i % 3) * 22}`,
						i % 2 ? "#5cb85c" : "#4a9e57",
						9,
					) + disc(x + 4, 186 - (i % 3) * 22, 9, "#7cd07c")
				);
			}),
	);
	/** A coat as wide as a ghost, below its mouth. */
	const worn = picture(
		"coat of a ghost",
		290,
		330,
		() =>
			shape("M40 176Q145 214 250 176Q280 250 284 322Q145 336 6 322Q10 250 40 176z", "#d9a566") +
			shape("M92 190L145 262L198 190L176 184Q145 192 114 184z", "#fff6e6") +
			shape("M92 190L145 262L120 272L70 196zM198 190L145 262L170 272L220 196z", "#b98246") +
			line("M145 264V328", "#b98246", 5) +
			disc(162, 288, 6, "#7a4a2c") +
			disc(162, 312, 6, "#7a4a2c"),
	);
	/** It lies round the neck and looks about. */
	const scarf = picture(
		"snake as a scarf",
		280,
		150,
		() =>
			line("M222 40Q240 78 226 116", "#3f9a4f", 20) +
			line("M24 24Q140 84 256 24", "#4fb66a", 30) +
			line("M52 40L60 52M92 52L98 64M136 56V70M182 52L176 64M224 40L216 52", "#2c7a3c", 6) +
			line("M40 40Q24 70 44 96", "#4fb66a", 26) +
			oval(46, 102, 24, 18, "#4fb66a") +
			disc(38, 96, 5, "#ffffff") +
			disc(56, 96, 5, "#ffffff") +
			disc(39, 97, 2.4, "#1d1826") +
			disc(55, 97, 2.4, "#1d1826") +
			line("M46 118V134M46 134L38 144M46 134L54 144", "#f0464d", 4),
	);
	/** It shines up at a chin. */
	const torch = picture(
		"torch from below",
		150,
		190,
		() =>
			faint(0.5, shape("M52 104L0 0H150L98 104z", "#fff2a8")) +
			box(50, 100, 50, 26, "#5b6b82", 6) +
			box(60, 124, 30, 62, "#33415c", 8) +
			disc(75, 146, 6, "#f0464d"),
	);
	const rope = picture(
		"coil of rope",
		110,
		100,
		() =>
			times(4, (i) => ring(55, 34 + i * 12, 44, 20, i % 2 ? "#c98752" : "#d9a866")) +
			line("M96 70Q108 84 98 96", "#d9a866", 8),
	);
	/** As it hangs from the branch that he has swung on. */
	const swingRope = picture(
		"rope to swing on",
		60,
		250,
		() =>
			line("M30 0Q34 110 28 206", "#d9a866", 9) +
			disc(28, 212, 13, "#c98752") +
			line("M28 222L20 246M30 222L38 246", "#d9a866", 6),
	);
	const stormy = toned(icon("cloud", 250), "#4b5170", 0.8);

	/** It points at whom it shall frighten. */
	const horn = otherWay(icon("loudspeaker", 100));
	/** What is left of the bush when it is drawn aside. */
	const trodden = picture("trodden grass", 190, 46, () =>
		times(10, (i) =>
			line(
				`M${16 + i * 17} 40Q${12 + i * 17} ${22 + (i % 3) * 6} ${2 + i * 17} ${12 + (i % 3) * 9}`,
				i % 2 ? "#4f8f68" : "#6fae84",
				8,
			),
		),
	);

	/** The tree leans over when it is drawn aside. */
	const trunk = { style: "bare", height: 460, width: 300 } as const;

	return {
		row: {
			configId: 4204,
			levelName: "小鬼的第一天",
			title: "小鬼第一天上班，吓不到人！\n帮它变可怕",
			time: 150,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4204, {
			place: graveyard({ without: ["tree", "stones", "pumpkin"], ownSun: true }),
			things: (acts) => [
				higher(thing("moon", icon("full-moon", 150)).at(MOON, 390), 90),
				banner("欢迎新鬼上班", 0, 690, "#6a559e"),
				veil("an", "#0b0e22", 90).hidden(),
				higher(thing("wu_yun", stormy).at(720, 384).scaled(1.15), 90),
				group(
					"scene",
					twoLooks("shu", tree(trunk), tree({ ...trunk, width: 420 })).at(-250, 30),
					thing("guo_shi", apples).at(-250, 180),
				).hidden(),
				nearer(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "tunic", top: "teal" },
						{
							later: shiver(),
							idle: posing({ handL: [72, 42], handR: [34, 142], lean: -7, head: -8 }, { looks: "right" }),
							"4204_8": shock({ length: 1.6 }),
							"4204_12": laugh(),
							"4204_13": shiver({ face: "scared" }),
							"4204_14": runOff({ side: "left" }),
						},
					)
						.at(-224, -266)
						.scaled(1.12),
					1.1,
				),
				thing("web", icon("spider-web", 120)).at(-318, 92),
				thing("pi_feng", toned(icon("spider-web", 470), "#ffffff", 0.35))
					.at(170, -90)
					.hidden(),
				nearer(
					animal("mama", "ghost", { size: 560, shadow: false, mirrored: true }, { idle: cheer() })
						.holding(thing("", icon("ribbon", 150)).turned(-12).at(70, 510))
						.at(-125, -272)
						.inSight()
						.hidden(),
				),
				nearer(
					animal(
						"gui",
						"ghost",
						{ size: 390, shadow: false },
						{ ...acts("gui"), "4204_1": sulk, "4204_13": dance({ length: 2 }) },
						{ coat: { wears: worn } },
					).at(168, -232),
				),
				// Half of the sweet potato is seen above it: whoever wants that moves the bush first.
				thing("peeps", icon("roasted-sweet-potato", 100)).at(-284, -172),
				twoLooks("cao", bush(), trodden).at(-320, -222).above(1),
			],
			tray: {},
			speaker: "gui",
			items: {
				knot: {
					look: rope,
					// A swing hangs in a tree.
					onto: ["gui", "shu"],
					plays: fly,
					lands: { look: swingRope, at: [-356, 2], size: 230 },
					hint: "绳子给小鬼，荡一荡",
					says: "用绳子荡过去——呜！……荡过头了。",
				},
				snail: {
					look: "snail",
					plays: cry,
					lands: { at: [70, 188], size: 54, on: "gui", part: "body" },
					hint: "蜗牛给小鬼，贴脸上",
					says: "蜗牛当眼泪，慢慢流……流到星期三。",
				},
				herb: {
					look: "herb",
					plays: greet,
					lands: { look: hair, at: [0, 244], size: 290, on: "gui", part: "body" },
					hint: "绿藤给小鬼，披头上",
					says: "藤蔓当长头发！洗头要用浇花壶。",
				},
				snake: {
					look: "snake",
					plays: talk,
					lands: { look: scarf, at: [-4, 112], size: 240, on: "gui", part: "body" },
					hint: "蛇给小鬼，围起来",
					says: "围巾会吐舌头，怕了吧？……别咬我呀。",
				},
				web: {
					by: ["up", "down", "left", "right"],
					plays: nod({ thing: null }),
					hint: "枯树上的蜘蛛网，用手指划一下",
					says: "蜘蛛网披风！……蜘蛛说，晚上要还。",
				},
				fangs: {
					look: "roasted-sweet-potato",
					at: [-284, -172],
					plays: laugh,
					lands: { look: fangs, at: [2, 170], size: 86, on: "gui", part: "body" },
					hint: "点左下角的草丛，把露出的红薯给小鬼",
					says: [
						["gui", "红薯刻的獠牙！嗷呜！"],
						["nv", "真香！烤一烤，九块九。"],
					],
				},
				loudspeaker: {
					look: "loudspeaker",
					plays: cheer,
					lands: { look: horn, at: [-162, 172], size: 100, on: "gui", part: "body" },
					hint: "喇叭给小鬼，吹响它",
					says: "呜——呜——！这个好用，还能卖西瓜。",
				},
				flashlight: {
					look: "flashlight",
					plays: shiver({ face: "shocked" }),
					lands: { look: torch, at: [6, 66], size: 130, on: "gui", part: "body" },
					hint: "手电筒给小鬼，往上照",
					says: "手电筒照下巴！我自己都不敢照镜子。",
				},
				coat: {
					look: "coat",
					plays: adore(),
					hint: "大衣给小鬼，显高",
					says: "长外衣，显高！猜猜里面有没有人？",
				},
				yun: {
					look: stormy,
					onto: ["gui", "moon"],
					plays: dance({ thing: null }),
					hint: "乌云拖到月亮上，关灯",
					says: "乌云遮月亮，气氛满分！……你在哪儿？",
				},
				cao: { by: "tap", onto: ["cao", "peeps"] },
				wuya: { look: crow(), plays: runOff, says: "乌鸦！我最怕乌鸦！妈妈——" },
			},
			voices: { gui: "ghost", nv: "woman" },
			lines: {
				34: ["gui", "乌、乌鸦？！我最怕它了！"],
				1: ["nv", "抄近路回家，好黑呀……"],
				2: ["gui", "呜——我是鬼！"],
				3: ["nv", "谁家的床单掉了？我帮你叠好。"],
				4: ["gui", "第一天上班……我连乌鸦都怕，谁来帮帮我？"],
				17: ["nv", "啊——好可怕！太可怕了！"],
				18: ["gui", "成功啦！妈妈，我吓到人啦！"],
				27: ["nv", "原来是个胆小鬼呀！"],
				19: effect("whoosh", "4204_rope"),
				20: effect("roar", "4204_fangs"),
				22: effect("siren", "4204_speaker"),
				23: effect("click", "4204_torch"),
				24: effect("zip", "4204_coat"),
				26: effect("bird", "4204_crow"),
				31: ["nv", "这是那条床单的吧？"],
				33: ["nv", "乌鸦？我不怕。鬼才怕呢！"],
				32: ["gui", "还不够可怕……附近是不是还藏着什么？"],
			},
		}),
	};
});
