/*
 * Sets up a level in which a consort finishes her milk tea while the player gets the emperor out
 * of the room. The callback draws the level's own pictures, builds her figure, and returns one
 * object: the `row` of settings and, spread in after it, what `itemScene` makes of the place,
 * things, items, voices and spoken lines. Items are tied to things by name, so each string in
 * `onto` or `lands.on` has to match a name given in `things`. The class `Level4258` goes to both
 * `level` and `itemScene`, and `HIS_PLACE` comes from the same module, so the scene and the rules
 * agree on where he stands.
 */
import { HIS_PLACE, Level4258 } from "../../game/subLevelCode4/Level4258";
import {
	ail,
	cheer,
	dance,
	drink,
	eat,
	greet,
	point,
	posing,
	shiver,
	shock,
	still,
	sulk,
	talk,
	walk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { air, effect } from "../kit/sounds";
import { airConditioner, door, lightSwitch, loudspeakerBox, table, television } from "../kit/things";
import { consortHat, emperorHat, memorial, nameTablet } from "../kit/things/court";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver, on } from "../scene/landing";
import { person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { veil } from "../scene/veil";

/**
 * The tea in `cup` starts at height 48 and sinks 7 for each step of `found`, while its ends move
 * in by 0.6 to follow the slanting sides. For 3 the surface lies at 69, from 14.8 to 75.2; for 10
 * it lies at 118, just above the bottom at 124, and the pearls are left out.
 */
export default level(Level4258, () => {
	/** Its straw is bent towards her. */
	const cup = (found: number) =>
		picture(
			`milk tea ${found}`,
			200,
			240,
			() =>
				line("M52 190L64 84L88 56", "#3f9d5b", 11) +
				at(
					0,
					90,
					shape("M8 36H82L74 128H16z", "#f2f8fd") +
						shape(`M${13 + found * 0.6} ${48 + found * 7}H${77 - found * 0.6}L71 124H19z`, "#c98f5e") +
						(found < 10
							? [32, 46, 60].map((x, i) => disc(x, 112 + (i % 2) * 5, 6, "#5a3a1c")).join("")
							: "") +
						box(3, 28, 84, 13, "#8fd0ff", 6),
					1.15,
				),
		);

	/** A folding screen of pale silk: whoever stands before it is seen at once. */
	const screen = picture(
		{ name: "folding screen of silk", tells: true },
		640,
		560,
		() =>
			times(4, (i) => {
				// Four leaves of 160 fill the width of 640. `rise` is 0 or 12 in turn, which makes
				// neighbours slope opposite ways and still meet: leaf 0 ends at a top of 0 and a
				// bottom of 548, exactly where leaf 1 begins.
				const [x, rise] = [i * 160, i % 2 ? 12 : 0];
				// The frame comes first because what is joined later is painted over it: the silk,
				// then the low panel, each 12 in from the sides.
				return (
					shape(`M${x} ${12 - rise}L${x + 160} ${rise}V${548 + rise}L${x} ${560 - rise}z`, "#6f3a2a") +
					shape(
						`M${x + 12} ${26 - rise * 0.8}L${x + 148} ${14 + rise * 0.8}V${470 + rise}L${x + 12} ${482 - rise}z`,
						i % 2 ? "#d3e6dc" : "#e4f1e6",
					) +
					shape(
						`M${x + 12} ${498 - rise}L${x + 148} ${488 + rise}V${532 + rise}L${x + 12} ${544 - rise}z`,
						"#b5654a",
					)
				);
			}) +
			faint(
				0.5,
				shape(
					"M14 470Q60 330 110 360Q150 280 200 350Q270 250 330 360Q400 300 450 350Q520 260 626 400V470z",
					"#8fb8a8",
				),
			) +
			disc(500, 110, 46, "#f0a58a") +
			line("M96 150Q120 126 140 146Q160 122 188 138M214 204Q232 186 248 202Q264 184 286 196", "#7d9a90", 7),
	);

	// The one item here without a hint. Covering his eyes does not help: the line that goes with
	// it has him smelling the tea.
	const mask = picture(
		"eye mask",
		150,
		66,
		() =>
			line("M4 30H146", "#3a3640", 7) +
			shape("M14 12Q75 -8 136 12Q146 50 104 60Q86 58 75 40Q64 58 46 60Q4 50 14 12z", "#5f4fa0") +
			line("M34 32Q46 42 58 32M92 32Q104 42 116 32", "#ffffff", 5),
	);
	/** All that his ministers write to him comes in there, once it has current. */
	const computer = (on: boolean) =>
		picture(
			`computer that is ${on ? "on" : "off"}`,
			150,
			146,
			() =>
				markup(television({ width: 150, height: 118, on })) +
				(on ? hang(icon("scroll", 58), 75, 44) : "") +
				box(10, 118, 130, 26, "#d5dbe6", 6) +
				times(7, (i) => box(18 + i * 17, 123, 12, 6, "#8b94a3", 2)) +
				box(40, 133, 70, 6, "#8b94a3", 2),
		);
	// Drawn once and used twice, as the look of the item `men` and as the hidden thing `gate`, so
	// that the door he is given and the door left standing are the same.
	const gate = door({ style: "palace" });
	const pearl = picture("pearl", 40, 40, () => disc(20, 20, 17, "#3a2412") + disc(14, 14, 5, "#b98a62"));

	// Kept in a constant because `things` needs her twice: as a figure, and again in
	// `fingersOver`. The cup stands between the two in that list, so her hand comes behind it and
	// her fingers in front. Her act `4258_15` has a namesake among the emperor's, hers happy and
	// his startled; rename both or neither.
	const consort = person(
		"huanhuan",
		"woman",
		{ clothes: "robe", top: "pink", trim: "gold", hat: consortHat },
		{
			// As long as he is there, she keeps it low, on her far side.
			idle: posing({ handL: [88, 66], handR: [58, 34], lean: 5, head: 5 }, { face: "sly", carries: true }),
			sips: drink({ thing: icon("bubble-tea", 70), length: 1 }),
			"4258_12": ail(),
			"4258_15": cheer({ face: "happy" }),
			caught: still({ face: "shocked" }),
			robbed: still({ face: "sobbing" }),
		},
	)
		.at(-110, -262)
		.scaled(1.36);

	// Ten items carry a hint, as many as `naicha` has stages, so adding or removing one means
	// looking at the other. Nine have a `look` for the tray, which at six columns makes a row of
	// six and a row of three. In `lines` the order of writing does not matter, since whole-number
	// keys are listed in ascending order: 19 may stand after 24.
	return {
		row: {
			configId: 4258,
			levelName: "偷喝奶茶",
			title: "别让皇上看见！引开他，喝光奶茶",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4258, {
			place: palace({ without: ["throne", "steps"] }),
			// The list runs from back to front, apart from what `above` lifts. In the emperor's
			// acts `acts("huangshang")` is spread first, so an act written below it, such as
			// `idle`, wins over one of the same name. The two lantern areas exist as targets for
			// `kaiguan`, which takes a tap on either of them as well as on the switch.
			things: (acts) => [
				area("left lantern", -224, 412, 120, 130),
				area("right lantern", 224, 412, 120, 130),
				thing("", screen).at(60, 60),
				// It leads out, and stays where he has put it.
				thing("gate", gate).at(285, -10).hidden(),
				person("feizi", "woman-curly-hair", { clothes: "robe", top: "mint", trim: "gold" }, { idle: greet() })
					.at(318, -196)
					.scaled(0.96)
					.hidden(),
				person(
					"huangshang",
					"man-beard",
					{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
					{
						...acts("huangshang"),
						idle: posing(
							{ handL: [26, 152], handR: [64, 60], lean: -6, head: -7 },
							{ face: "pondering", watches: "left" },
						),
						goes: walk({ side: "right", thing: null }),
						comes: walk({ side: "left", thing: null }),
						drinks: drink({ thing: icon("bubble-tea", 100) }),
						// Upright: her hair would hide him.
						"4258_15": posing({ handL: [30, 150], lean: 3, head: -5 }, { face: "startled", looks: "left" }),
					},
				)
					.at(HIS_PLACE, -215)
					.scaled(1.06),
				consort,
				on("huanhuan", stages("naicha", 10, cup).at(-160, -105), "handL"),
				...fingersOver(consort, "L"),
				thing("pearl", pearl).at(-34, 108).scaled(0.9).hidden(),
				thing("", table({ width: 176, height: 56, color: "#8f4030" })).at(-312, -240),
				twoLooks("dian_nao", computer(false), computer(true)).at(-312, -146).scaled(0.9),
				thing("kai_guan", lightSwitch()).at(-329, 190).scaled(0.7),
				veil("hei", "#10142e", 191).above(17).hidden(),
			],
			tray: { columns: 6 },
			speaker: "huangshang",
			items: {
				chatou: {
					look: "electric-plug",
					onto: ["dian_nao", "huangshang"],
					plays: shock({ thing: null }),
					hint: "插头拖到左下角的电脑上",
					says: "电脑亮了？……三千封奏折没回！朕先出去躲躲！",
				},
				kongtiao: {
					look: airConditioner(),
					// He comes back without it.
					plays: { ...shiver(), usesUp: true },
					hint: "空调给皇上，吹走他",
					says: "哪来的妖风？朕去关窗！",
				},
				zhong: {
					look: "mantelpiece-clock",
					plays: shock,
					hint: "钟给皇上，催他上朝",
					says: "它叫了三声？三点了！朕忘了上朝！",
				},
				kaiguan: {
					by: "tap",
					onto: ["kai_guan", "left lantern", "right lantern"],
					plays: shock,
					hint: "点一下左边墙上的开关，关灯",
					says: "天怎么黑了？！朕去问问太阳！",
				},
				men: {
					look: gate,
					plays: greet({ thing: null }),
					hint: "红色的门给皇上",
					says: "谁敲门？朕先出去，再给自己开门。",
				},
				paizi: {
					look: nameTablet(),
					plays: talk({ thing: nameTablet() }),
					hint: "绿头的名牌给皇上，他爱翻牌子",
					says: "翻牌子！……“谢谢惠顾”？朕去退货！",
				},
				fancai: {
					look: "pot-of-food",
					plays: eat,
					hint: "那锅汤给皇上，他嘴馋",
					says: "好香的汤！朕端出去，一个人喝！",
				},
				zouzhe: {
					look: memorial(),
					plays: sulk,
					hint: "黄色奏折给皇上，他得上班",
					says: "“臣说三点”，写了三尺！朕去找他！",
				},
				zhenhuan: {
					by: "tap",
					// Whoever presses what she hides presses her.
					onto: ["huanhuan", "naicha"],
					hint: "点一下喝奶茶的娘娘，她会装病",
					says: [["huanhuan", "哎哟！臣妾头晕！快去传太医！"]],
				},
				yingxiang: {
					look: loudspeakerBox(),
					plays: dance(),
					hint: "音响给皇上，他爱跳舞",
					says: "这曲子！爱妃别看，朕要转圈了！",
				},
				yanzhao: {
					look: mask,
					lands: { at: [-6, 338], size: 170, on: "huangshang" },
					plays: point({ side: "left", face: "cross" }),
					says: "蒙上眼睛，鼻子更灵了……奶茶？！",
				},
			},
			voices: { huangshang: "oldMan", huanhuan: "woman" },
			lines: {
				1: ["huanhuan", "第二杯半价！可皇上老盯着我……"],
				2: ["huanhuan", "吸溜——真香！"],
				14: ["huanhuan", "喝光了！……嗝。"],
				15: effect("wind", "4258_wind"),
				16: air("4258_song", "cancan", "reed"),
				17: ["huangshang", "爱妃，你嘴边……有颗珍珠？赏朕的？"],
				18: effect("gasp", "4258_faint"),
				20: ["huanhuan", "给他！快把他支开！"],
				21: ["huanhuan", "眼罩？他一闭眼，鼻子比狗还灵！"],
				23: ["huanhuan", "就剩最后一口！……怎么这么亮？"],
				24: ["huanhuan", "没什么能引开他了……只能靠我的演技！"],
				19: ["huangshang", "奶茶？！没收！……咕嘟咕嘟。"],
			},
		}),
	};
});
