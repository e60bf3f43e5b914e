import { Level5013 } from "../../game/subLevelCode5/clickFindLevels";
import { combined } from "../kit/combined";
import { posing } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { at, cutTo, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { heap, tree } from "../kit/things";
import { level } from "../level";
import { type Difference, differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

export default level(Level5013, () => {
	/** It stands in the sand; shut, it gives no shade any more. */
	const parasol = (open: boolean) =>
		picture(`parasol ${open}`, 220, 280, () =>
			[
				line("M118 20L100 276", "#8a5a34", 10),
				line("M116 20L98 276", "#c99a62", 4),
				open
					? shape(
							"M4 92Q30 4 122 8Q208 22 216 118Q196 98 176 112Q152 88 126 104Q98 78 70 96Q34 72 4 92z",
							"#f0454b",
						) +
						shape("M70 96Q78 30 122 8Q138 50 126 104Q98 78 70 96z", "#ffffff") +
						shape("M176 112Q178 50 122 8Q200 24 216 118Q196 98 176 112z", "#ffffff")
					: shape("M122 6Q138 80 134 156Q124 168 110 166Q98 164 94 152Q102 74 122 6z", "#f0454b") +
						line("M120 30L112 160", "#ffffff", 9) +
						line("M97 130L134 136", "#a3222b", 7),
			].join(""),
		);
	/** It brings no water of its own. */
	const boat = picture("boat at sea", 92, 92, () => cutTo(0, 0, 92, 70, markup(icon("sailboat", 92))));
	/** Its beak closes over the cone: whoever taps the thief means what it has. */
	const gull = (cone: boolean) =>
		picture(`gull ${cone}`, 140, 100, () =>
			[
				cone ? at(108, 50, hang(icon("shaved-ice", 59), 0, 0), 1, 14) : "",
				at(
					0,
					26,
					shape("M48 32Q36 4 4 6Q22 14 34 40z", "#d5dcec") +
						shape("M20 40Q44 24 82 28Q98 24 100 36Q84 50 56 50Q34 50 8 48z", "#ffffff") +
						shape("M46 34Q58 4 96 2Q76 14 70 38z", "#b9c3d8") +
						shape("M98 32L110 38L97 40z", "#ff9f2e") +
						disc(90, 33, 2.6, "#2b2b33"),
				),
			].join(""),
		);
	const theft: Difference = {
		...differs("海鸥叼走", gull(false), gull(true), 22, 152, 153),
		item: "shaved-ice",
		ringed: { x: 40, y: 0, size: 64 },
	};

	const coolCrab = combined(icon("crab", 88), [icon("sunglasses", 58), 0, 14]);

	/** Striped cloth on a slant, from the feet up to the head: nobody stays awake on it. */
	const lounger = picture("lounger", 340, 240, () => {
		const stripe = (i: number) => {
			const [x, y] = [12 + i * 24.5, 112 - i * 11.8];
			return shape(`M${x} ${y}l24.9 -12l66 74l-24.9 12z`, i % 2 ? "#ffffff" : "#3fb5a8");
		};
		return [
			line("M30 112V190M226 8L250 196", "#7a4c2c", 10),
			times(9, stripe),
			line("M12 114L78 188M232 6L298 80", "#b98a52", 12),
			line("M94 182L88 232M276 94L308 232M226 118L180 230", "#8a5a34", 11),
		].join("");
	});

	/** He lies in it, not on it: the near side of the cloth covers him a little. */
	const nearSide = picture(
		"near side of the lounger",
		340,
		240,
		() =>
			times(9, (i) => {
				const [x, y] = [76 + i * 24.5, 186 - i * 12];
				return shape(
					`M${x - 9} ${y - 11}l24.9 -12L${x + 26} ${y - 10}L${x} ${y + 4}z`,
					i % 2 ? "#ffffff" : "#3fb5a8",
				);
			}) +
			line("M76 189L300 79", "#c99a62", 13) +
			line("M78 184L298 76", "#e0b884", 4),
	);

	/** Whoever taps the one that is left means the lost one: they are one thing. */
	const slippers = (count: 1 | 2) => {
		const inSand = (x: number, y: number, turn: number) =>
			faint(0.3, oval(x, y + 15, 32, 5, "#5a3a22")) + hang(flat(icon("thong-sandal", 70), turn), x, y);
		return picture({ name: `slippers in the sand ${count}`, flat: true }, 92, 84, () =>
			[count === 2 ? inSand(37, 20, 50) : "", inSand(55, 62, 80)].join(""),
		);
	};

	const lostSlipper: Difference = {
		...differs("拖鞋丢了", slippers(2), slippers(1), 321, -161, 92),
		item: "thong-sandal",
	};

	/** The water closes round its tail. */
	const leaping = combined(icon("shark", 90), [
		picture(
			"splash",
			90,
			30,
			() =>
				oval(45, 22, 42, 8, "#ffffff") +
				shape("M10 20Q14 2 26 14Q34 -4 45 12Q56 -4 64 14Q76 2 80 20z", "#ffffff") +
				oval(45, 22, 28, 4, "#a5dcec"),
		),
		0,
		-34,
	]);

	return {
		row: {
			configId: 5013,
			levelName: "沙滩打个盹",
			title: "爸爸说他只睡了十分钟！\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [10, -215], width: 410 },
		...pairScene(Level5013, {
			place: beach({ width: 1100, only: ["island"] }),
			ground: beach({ only: [] }),
			floor: 0.5,
			lastWord: ["girl", "爸爸，你熟啦！", "girl"],
			// He is wide awake, and still in his chair.
			endings: {
				father: posing(
					{ tilt: -24, handL: [100, 190], handR: [100, 190], head: 10, legL: -4, legR: -12 },
					{ face: "shocked", carries: true },
				),
			},
			things: [
				differs("鲨鱼来了", boat, leaping, -72, 92, 90),
				// It leans, and its foot is seen behind the boy: no shadow lies there beside it.
				put(tree({ style: "palm" }), -148, 60, 170, 2),
				theft,
				differs("伞收了", parasol(true), parasol(false), 250, 76, 230),
				somebody(
					"mother",
					"woman-blonde-hair",
					314,
					-70,
					{ face: "laughing", shoes: "none", clothes: "swimsuit", top: "purple" },
					posing(
						{ handL: [30, 150], handR: [50, 40], lean: 5, head: 6 },
						{ face: "laughing", looks: "left" },
					),
					{
						妈妈防晒: ["hat", { hat: icon("womans-hat", 170) }, "womans-hat", [292, 98]],
					},
				),
				put(lounger, 84, -66, 440),
				somebody(
					"father",
					"man-bald",
					0,
					-142,
					{ shoes: "none", clothes: "trunks", bottom: "blue", shadow: false },
					posing(
						{ tilt: -62, handL: [84, 226], handR: [84, 226], head: 8, legL: -4, legR: 6 },
						{ face: "asleep", carries: true },
					),
					{
						晒红了: ["all", { skin: "red" }, "lobster", [120, 20]],
					},
					1.5,
				),
				put(nearSide, 84, -66, 440),
				differs("椰子掉了", null, "coconut", -196, -46, 50),
				somebody(
					"boy",
					"boy",
					-128,
					-150,
					{
						build: "small",
						shoes: "none",
						clothes: "trunks",
						bottom: "green",
						holds: icon("shaved-ice", 150),
					},
					posing(
						{ handL: [70, 42], handR: [110, 132], lean: -12, head: -4 },
						{ watches: "right", mouth: "grin" },
					),
					{
						刨冰没了: ["hand", { holds: undefined }, "shaved-ice"],
						哭了: ["face", { face: "crying" }, "loudly-crying-face", [-76, 0]],
					},
					1.2,
				),
				differs("沙堡塌了", "castle", heap({ width: 120, height: 60 }), -196, -130, 100),
				somebody(
					"girl",
					"girl",
					-300,
					-180,
					{
						build: "small",
						shoes: "none",
						clothes: "swimsuit",
						top: "pink",
					},
					posing({ handL: [18, 150], handR: [156, 118], lean: -7 }, { looks: "right", mouth: "grin" }),
					{},
					1.1,
				),
				put("bucket", -244, -170, 60),
				differs("螃蟹耍酷", "crab", coolCrab, 236, -170, 88),
				lostSlipper,
				differs("壳里有人", "spiral-shell", "snail", -44, -186, 54),
			],
		}),
	};
});
