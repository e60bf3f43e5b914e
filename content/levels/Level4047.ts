import { MORE_ROOM, TallRoom } from "../../game/scripts/toolkit/TallRoom";
import { Level4047 } from "../../game/subLevelCode4/Level4047";
import { doll, faint, halfOf, handsOn, hit, posing, shock, work } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { study } from "../kit/places";
import {
	at,
	box,
	cutTo,
	faint as dim,
	disc,
	dots,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
} from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person, stages } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4047, () => {
	/** The dirt, in the order in which it goes: forehead, eyes, nose and mouth, clothes. */
	const DIRT = [
		[86, 92, 92, 84],
		[218, 88, 90, 84],
		[84, 196, 86, 68],
		[216, 200, 90, 70],
		[150, 262, 88, 58],
		[88, 296, 92, 64],
		[222, 300, 84, 66],
		[150, 366, 150, 58],
	] as const;
	const SUIT = "#5b6f8f";
	const himself = (face?: "shocked") =>
		halfOf(
			`curator ${face}`,
			doll("man-white-hair", { clothes: "suit", top: SUIT, ...(face ? { face } : {}) }),
		);
	/** He does what the one in front of the mirror does. */
	const hand = (x: number, bend: number) =>
		line(`M${x} 246Q${x + bend} 204 ${x - bend * 0.4} 152`, SUIT, 34) +
		disc(x - bend * 0.4, 142, 20, "#f8c8a4");
	/** Before the first stroke one sees only that there is somebody, and who lives there now. */
	const underDirt = () =>
		dim(
			0.35,
			shape(
				"M96 150Q92 84 150 82Q208 84 204 150Q204 214 176 232V250Q256 262 270 394H30Q44 262 124 250V232Q96 214 96 150z",
				"#3f3222",
			),
		) +
		dim(
			0.75,
			line("M16 78Q50 74 62 16M16 118Q78 106 100 16M16 16L92 92M16 16L46 112M16 16L112 46", "#efe6d6", 3) +
				line("M250 16V128", "#efe6d6", 3),
		) +
		// Somebody has tried with a finger: an eye looks out.
		at(
			-108,
			-122,
			line("M98 132Q126 118 156 128M92 148Q124 138 164 146M100 164Q124 156 154 160", "#f8c8a4", 20) +
				line("M70 152Q78 150 84 149M172 138Q180 138 186 141M160 168Q168 168 174 172", "#b99f83", 7) +
				line("M104 126Q124 114 144 126", "#d9dbe2", 8) +
				oval(124, 148, 17, 19, "#ffffff") +
				disc(121, 152, 10, "#3a2a2a") +
				disc(124, 148, 3, "#ffffff"),
			2.1,
		) +
		hang(icon("spider", 46), 250, 146);
	const portraitOf = (found: number) =>
		picture({ name: `old portrait ${found}`, tells: true }, 300, 410, () => {
			const isMirror = found === 10;
			return (
				box(0, 0, 300, 410, "#a87430", 14) +
				box(4, 4, 292, 402, "#e0b04a", 11) +
				box(11, 11, 278, 388, "#94642a", 6) +
				[10, 290]
					.map((x) => [10, 400].map((y) => disc(x, y, 15, "#c89238") + disc(x, y, 8, "#f5d27a")).join(""))
					.join("") +
				cutTo(
					16,
					16,
					268,
					378,
					box(0, 0, 268, 378, isMirror ? "#c9ecff" : "#a9b8a0") +
						at(
							-46,
							54,
							markup(himself(isMirror ? "shocked" : undefined)) +
								(isMirror ? hand(76, -28) + hand(224, 28) : ""),
							1.2,
						) +
						at(
							-16,
							-16,
							DIRT.slice(Math.max(0, found - 1))
								.map(
									([x, y, rx, ry], i) =>
										oval(x, y, rx, ry, i % 2 ? "#6e5a41" : "#7d684c") +
										dots(i % 2 ? "#5e4b34" : "#6b573c", 7, [
											[x - 30, y - 20],
											[x + 26, y + 8],
											[x - 6, y + 30],
										]),
								)
								.join(""),
						),
				) +
				(found
					? ""
					: underDirt() +
						box(16, 16, 268, 378, "#dff3ff55", 6) +
						line("M52 96L118 30M52 150L168 34", "#ffffff", 9)) +
				(isMirror ? line("M40 64L74 30M40 104L112 32", "#ffffff", 9) : "")
			);
		});

	/** She stands on its uppermost board. */
	const steps = picture(
		"stepladder",
		230,
		230,
		() =>
			line("M62 14L40 226M168 14L190 226", "#8a5a35", 12) +
			[66, 120, 174].map((y) => box(38 - y * 0.15, y, 154 + y * 0.3, 15, "#c98f5a", 3)).join("") +
			line("M44 12L10 226M186 12L220 226", "#b97d49", 15) +
			line("M42 20L12 210M188 20L218 210", "#dca872", 4) +
			box(28, 0, 174, 19, "#dca872", 5) +
			box(28, 13, 174, 6, "#a86f3e", 3),
	);
	const rag = picture(
		{ name: "rag", held: grip() },
		90,
		84,
		() =>
			shape("M12 20Q40 2 76 14L84 56Q70 62 66 78Q50 66 36 76Q26 62 6 64z", "#f2ead8") +
			line("M28 22Q34 44 30 62M54 16Q54 40 58 62", "#cbbfa6", 4) +
			oval(40, 46, 15, 10, "#9a8468"),
	);

	/** With the hand that is nearer to the picture. */
	const rub: typeof work = (options) => work({ ...options, side: "left" });

	return {
		row: {
			configId: 4047,
			levelName: "千年古画",
			title: "这幅画脏了一千年！\n敲开玻璃，一层层擦干净",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [0, 30], width: 700 },
		...itemScene(Level4047, {
			place: study({ only: [], wall: "#8fc0bd" }),
			things: (acts) => [
				motto("镇馆之宝", "old"),
				stages("hua", 10, portraitOf)
					.at(0, 40)
					.scaled(1.2)
					.with(TallRoom, { rise: 32 / MORE_ROOM, grows: 0.13 / MORE_ROOM, most: 1.13 }),
				nearer(
					person(
						"nan",
						"man-white-hair",
						{ clothes: "suit", top: SUIT },
						{
							...acts("nan"),
							idle: posing({ handL: [12, 104], handR: [158, 200], lean: -5, head: -3 }, { face: "loving" }),
							// As in the mirror: both hands at the cheeks, whoever stands beside him.
							"4047_11": { ...shock(), ways: undefined },
						},
					)
						.at(-252, -290)
						.scaled(1.14),
					1.12,
				),
				thing("", steps).at(258, -194),
				person(
					"nv",
					"woman-blonde-hair",
					{ clothes: "overalls", top: "mint", holds: rag, holdsIn: "left", shadow: "near" },
					{
						...acts("nv"),
						idle: handsOn(
							posing({ handR: [70, 40], lean: 14, head: -4, legR: 16 }, { face: "sick", watches: "left" }),
							{ left: [112, 205] },
						),
						"4047_11": faint({ side: "left" }),
					},
				)
					.at(258, -84)
					.scaled(0.92),
			],
			onto: "hua",
			tray: { columns: 5, cell: 102 },
			speaker: "nv",
			items: {
				hammer: {
					look: "hammer",
					plays: hit,
					hint: "外面那层玻璃，先敲掉",
					says: "当！碎了。……轻轻的，我很轻的。",
				},
				sponge: { look: "sponge", plays: rub, hint: "软软的，吸水", says: "海绵喝饱了灰，重得像块砖！" },
				bread: {
					look: "bread",
					plays: rub,
					hint: "修画的真的用它擦灰",
					says: "面包粘灰，很专业的。……不能再吃了。",
				},
				toothbrush: {
					look: "toothbrush",
					plays: rub,
					hint: "牙缝能刷，画缝也能",
					says: "刷牙刷惯了，差点给画漱口。",
				},
				bucket: { look: "bucket", plays: rub, hint: "冲一冲", says: "哗——冲掉一层！顺便拖了地。" },
				razor: { look: "razor", plays: rub, hint: "刮一刮", says: "刮下三斤泥，这人一千年没洗脸。" },
				broom: {
					look: "broom",
					plays: rub,
					hint: "地上用的，墙上也行",
					says: "扫把上墙！馆长，您先别看。",
				},
				lotion: {
					look: "lotion-bottle",
					plays: rub,
					hint: "香香的泡沫",
					says: "打点泡沫，一千年没这么香过。",
				},
				soap: { look: "soap", plays: rub, hint: "滑滑的一块", says: "搓一搓，泥条比面条还长。" },
				label: {
					look: "label",
					takesPress: true,
					at: [10, -185],
					onto: "nan",
					plays: shock,
					hint: "泥下面露出一张标签，给馆长看",
					says: [["nan", "“更衣室专用”？！"]],
				},
			},
			voices: { nan: "oldMan", nv: "woman" },
			lines: {
				1: ["nan", "一千年前的自画像！价值连城！"],
				13: ["nv", "黑乎乎的，看不出是谁……我来擦。"],
				17: ["nan", "这脑门多亮！一看就是大人物。"],
				18: ["nan", "奇怪，他怎么老盯着我？"],
				19: ["nan", "这张脸……我每天早上都见！"],
				20: ["nan", "标签上写着什么？拿给我看看！"],
				15: ["nv", "有玻璃隔着呢，先敲开！"],
				4: ["nan", "他也抬手了？！……这是一面镜子！"],
				16: ["nv", "我擦了三个月镜子？！"],
			},
		}),
	};
});
