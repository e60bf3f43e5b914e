import { Level5001 } from "../../game/subLevelCode5/findCollectLevels";
import {
	cheer,
	type HeadName,
	keeping,
	type Look,
	laugh,
	type Motion,
	type Motions,
	posing,
	pulledDown,
	rage,
	shock,
	sleep,
} from "../kit/figures";
import { grip } from "../kit/handle";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { crate, door, sofa, table } from "../kit/things";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { beast, carrying, folk, inDepth, nearest, row, stocked } from "../scene/crowd";
import { later, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5001, () => {
	/** A drum on a stick, with two beads that beat it when it is twirled. */
	const rattle = picture(
		{ name: "rattle drum", held: grip(0, 0.35) },
		90,
		110,
		() =>
			line("M45 60V108", "#8a5a35", 9) +
			line("M20 42L5 62M70 42L85 62", "#8a5a35", 4) +
			disc(6, 64, 6, "#ffcf4a") +
			disc(84, 64, 6, "#ffcf4a") +
			disc(45, 36, 34, "#d8402f") +
			disc(45, 36, 25, "#fff0cf") +
			disc(45, 36, 8, "#d8402f"),
	);

	const spectacles = pulledDown(icon("glasses", 130), 40);
	/** A toy with a key in its side. */
	const tinRooster = picture(
		"tin rooster",
		110,
		110,
		() =>
			hang(icon("rooster", 104), 55, 46) +
			line("M34 92H76", "#8a93a3", 8) +
			disc(56, 64, 7, "#7d8797") +
			line("M56 64V74", "#7d8797", 6) +
			disc(47, 82, 8, "#ffcf4a") +
			disc(65, 82, 8, "#ffcf4a") +
			disc(47, 82, 3, "#8a5a1c") +
			disc(65, 82, 3, "#8a5a1c"),
	);
	/** What he has put aside: banknotes that look out of a red purse on a nail. */
	const savings = picture(
		"secret savings",
		110,
		110,
		() =>
			line("M55 6L14 66M55 6L96 66", "#8a5a3c", 4) +
			disc(55, 7, 6, "#6a7a8d") +
			[-26, 26, 0]
				.map((turn) =>
					at(
						55,
						92,
						box(-21, -76, 42, 70, "#c23a4a", 4) +
							box(-18, -73, 36, 64, "#ffb3b0", 3) +
							disc(0, -54, 14, "#fff1e6") +
							line("M-7 -62L0 -54L7 -62M0 -54V-44M-7 -53H7M-7 -48H7", "#c23a4a", 3.4),
						1,
						turn,
					),
				)
				.join("") +
			shape("M8 60H102L96 100Q94 108 84 108H26Q16 108 14 100z", "#d8323c") +
			shape("M8 60H102L100 72H10z", "#a82430") +
			disc(55, 70, 8, "#ffcf4a"),
	);

	/** A face sewn onto a stuffed body, as grandmothers make them. */
	const clothToy = (face: IconName, color: string) =>
		picture(
			`cloth toy ${face} ${color}`,
			100,
			130,
			() =>
				line("M50 0V20", "#a07a50", 4) +
				line("M26 96L12 116M74 96L88 116M36 112V126M64 112V126", color, 15) +
				oval(50, 98, 32, 24, color) +
				line("M30 104h6M42 108h6M54 108h6M66 104h6", "#fff3d8", 3) +
				disc(50, 94, 5, "#fff3d8") +
				hang(icon(face, 88), 50, 50),
		);
	/** They are on her head. */
	const seeks = posing(
		{ lean: 5, head: 6, handL: [104, 122], handR: [76, 34] },
		{ face: "worried", watches: "down left" },
	);
	const naps = keeping(sleep(), { lean: 0, head: 3, handL: [22, 70], handR: [26, 60] });
	/** He has seen it, and won't tell. */
	const jeers: Motion = {
		...posing({ lean: 6, head: 5, handL: [96, 232], handR: [103, 20] }, { face: "laughing" }),
		carries: true,
	};

	const couple = (name: string, head: HeadName, look: Look, motions: Motions) =>
		person(name, head, { clothes: "robe", ...look }, { ...motions, cheers: cheer() }).scaled(0.94);

	return {
		row: {
			configId: 5001,
			levelName: "老屋寻宝",
			title: "外婆的老屋里有宝贝\n找齐12样老物件",
			time: 120,
			tipType: "E",
			lists: ["八十年代"],
		},
		card: { at: [-10, 180], width: 580 },
		clips: [effect("tear", "5001_2"), effect("door", "5001_1")],
		...collectScene({
			place: oldRoom({ only: [], wall: "#b9d0c4" }),
			icons: "props/f",
			afterwards: {
				who: [
					person("grandfather", "old-man", { clothes: "robe", top: "orange" }, { idle: shock() })
						.at(-225, -250)
						.scaled(1.18),
					person(
						"grandmother",
						"old-woman",
						{ clothes: "robe", top: "purple", hat: spectacles },
						{ idle: cheer({ thing: savings }) },
					)
						.at(20, -250)
						.scaled(1.2),
					person(
						"grandson",
						"boy",
						{ build: "small", top: "yellow", holds: rattle, features: false },
						{ idle: laugh({ thing: rattle }) },
					)
						.at(250, -280)
						.scaled(1.2),
					thing("", table({ width: 690, height: 190 })).at(0, -400),
					(["teapot", "abacus", "old-key", "kite", "tiger-face", "folding-hand-fan"] as const).map(
						(one, i) =>
							one === "tiger-face"
								? thing("", clothToy(one, "#e0523f")).at(-282 + i * 92, -250)
								: thing("", icon(one, 96)).at(-282 + i * 92, -265),
					),
					thing("", tinRooster).at(278, -262),
				].flat(),
				lastWord: ["grandmother", "宝贝都归你，\n私房钱归我！", "oldWoman"],
			},
			rows: [1, 2, 3, 4, 5, 6, 7, 8, 11, 9, 12, 10],
			things: [
				// One cupboard holds what the two have kept.
				stocked(
					-196,
					176,
					330,
					72,
					[
						wanted(7, "扇子", "点柜子左上角的红扇子", "folding-hand-fan"),
						put("bird", 0, 0),
						wanted(6, "茶壶", "点柜子最上层的红茶壶", "teapot"),
						wanted(8, "风筝", "点柜子最上层的风筝", "kite"),
					],
					[
						put("potted-plant", 0, 0),
						wanted(3, "算盘", "点花盆旁边的算盘", "abacus"),
						put("hot-pepper", 0, 0),
						wanted(1, "老钥匙", "点柜子里的大钥匙", "old-key"),
					],
					[
						put(clothToy("cat-face", "#7fa8d6"), 0, 0),
						wanted(10, "布老虎", "点两只布猫中间的布老虎", clothToy("tiger-face", "#e0523f")),
						put(clothToy("cat-face", "#8fbf7a"), 0, 0),
					],
				),
				later(wanted(9, "私房钱", "挂历往上掀，点后面的钱", savings, 170, 396, 110)),
				thing("rili", icon("tear-off-calendar", 160)).at(170, 400),
				thing("door1", door({ width: 190, height: 320 })).at(274, 30),
				thing("door2", door({ width: 190, height: 320, open: true }))
					.at(274, 30)
					.hidden(),
				later(wanted(11, "铁皮公鸡", "点开门，再点后面的公鸡", tinRooster, 322, -72, 96)),
				inDepth(
					carrying(
						couple("grandmother", "old-woman", { top: "purple" }, { idle: seeks, caught: rage() })
							.at(-8, -366)
							.scaled(1.4),
						{
							head: wanted(4, "老花镜", "点外婆头顶上的眼镜", "glasses", 0, -84, 150),
						},
					),
					[
						thing("armchair", sofa({ width: 250, height: 230, color: "#a85d4c" })).at(-282, -130),
						couple("grandfather", "old-man", { top: "orange", pose: "sits" }, { idle: naps, caught: shock() })
							.at(-282, -246)
							.scaled(0.86),
					],
					carrying(
						folk("boy", 250, -380, { top: "yellow", build: "small", features: false }, jeers).scaled(1.1),
						{
							right: wanted(12, "拨浪鼓", "点小孙子手里的拨浪鼓", rattle, 4, 10, 70),
						},
					),
					[
						thing("stool", crate({ style: "wood", width: 190, height: 80 })).at(-276, -372),
						...row(
							-372,
							-180,
							-340,
							70,
							"cookie",
							wanted(2, "金币", "点两块饼干中间的金币", "coin"),
							"cookie",
						),
					],
					beast("cat", -110, -392, 110, cheer()),
					[put("yarn", 80, -346, 92), wanted(5, "针线", "点毛线球上的针", "sewing-needle", 100, -320, 74)],
				),
				nearest("backpack", "soccer-ball"),
			],
		}),
	};
});
