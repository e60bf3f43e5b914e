/*
 * Sets up the level in which a giraffe without a neck gets one made of ten found things. Small
 * helpers return pieces of drawing, and the pictures of the giraffe and its neighbours are put
 * together from them. The stage then holds the body, the head and ten hidden neck pieces, one for
 * each collectable item under the same key. An item may be dropped on head, neck or body, and the
 * head speaks its line. The moon and the cake come with a gesture of their own, a push of the
 * cloud to the right and a flick of the boy upwards.
 */
import type { Picture } from "../../engine";
import { Level4106 } from "../../game/subLevelCode4/Level4106";
import { breathe, cry, posing, turnAround } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { zoo } from "../kit/places";
import { lyingFlat } from "../kit/plate";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { bench, bush, cloud, tree, tub } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { area, group, thing } from "../scene/thing";
import { towed } from "../scene/towed";

/**
 * The coat helper is used for the body, the heads, the long necks and the backs, so a change to it
 * shows on all the giraffes. It returns a string of drawing, as leg does, and has to be joined
 * into a picture; face returns a finished picture.
 */
export default level(Level4106, () => {
	/** A patch of its coat, with round corners. */
	const coat = (x: number, y: number, size: number, turn: number) => {
		// The corners lie around 0, 0, from -20 to 21 across and from -20 to 18 down. That lets
		// the patch grow and turn around its own middle instead of drifting away from the x and y
		// it is given.
		const form = "M-20 -12L4 -20L21 -3L12 18L-15 16z";
		// The outline in the same colour rounds the corners and adds 3.5 on every side. It is
		// scaled with the patch: at size 1.15 the whole is about (41 + 7) * 1.15 = 55 wide, so
		// leave that much room near an edge of the body.
		return at(x, y, shape(form, "#b8692c") + line(form, "#b8692c", 7), size, turn);
	};
	// Takes the left edge of the leg. It narrows from 38 at the top to 24 at the knee, where an
	// oval 28 wide stands out a little on both sides. The hoof comes last and begins at 234, ten
	// above the end of the leg, so that no seam shows. It ends at 256, just inside the body's
	// canvas of 260; a longer leg needs a higher canvas.
	const leg = (x: number, color: string) =>
		shape(`M${x} 130H${x + 38}L${x + 31} 196L${x + 32} 244H${x + 6}L${x + 7} 196z`, color) +
		oval(x + 19, 196, 14, 9, color) +
		shape(`M${x + 5} 234h28l5 22h-38z`, "#7a4a2c");
	// The order of drawing makes the depth: tail, the two darker far legs, the two near ones, and
	// then the body over their upper ends, which start at 130. The belly's lower edge repeats the
	// curve of the body from 222, 170 to 88, 176; change both together or the light part will
	// stick out. On the stage, at 58, -256 and scaled by 1.2, the shoulder at 80, 14 comes out at
	// about -56, -117, right below the head and the neck pieces at x -50.
	const trunk = picture(
		"giraffe's body",
		350,
		260,
		() =>
			line("M310 92Q342 126 328 168", "#e9a935", 9) +
			shape("M319 160Q334 150 340 164Q338 196 322 206Q314 184 319 160z", "#7a4a2c") +
			leg(98, "#dd9c30") +
			leg(226, "#dd9c30") +
			leg(52, "#f5b840") +
			leg(268, "#f5b840") +
			shape(
				"M80 14C128 14 166 40 216 46C276 52 318 72 316 120C314 158 272 168 222 170C172 178 122 182 88 176C40 168 20 130 28 88C34 44 50 14 80 14z",
				"#ffcb55",
			) +
			// The light belly.
			shape(
				"M38 138C90 172 230 168 306 144C290 166 258 168 222 170C172 178 122 182 88 176C62 170 46 156 38 138z",
				"#ffe6ae",
			) +
			[
				[66, 66, 1, 10],
				[112, 58, 0.95, 70],
				[62, 114, 0.9, 130],
				[112, 110, 1.15, 0],
				[164, 80, 1.05, 40],
				[170, 130, 0.8, 100],
				[218, 92, 1.1, 160],
				[268, 92, 0.95, 20],
				[266, 136, 0.7, 80],
				[222, 140, 0.62, 10],
			]
				.map(([x, y, size, turn]) => coat(x, y, size, turn))
				.join(""),
	);
	/** Leaves are bitter, if one has never had any. */
	const face = (mood: "proud" | "longing" | "bitter") =>
		picture(
			`giraffe's head ${mood}`,
			190,
			170,
			() =>
				line("M78 46V18M112 46V18", "#f0b13c", 13) +
				oval(78, 14, 11, 12, "#7a4a2c") +
				oval(112, 14, 11, 12, "#7a4a2c") +
				shape("M52 62Q22 30 2 46Q8 84 52 84z", "#f5b840") +
				shape("M46 64Q24 44 12 52Q18 76 46 76z", "#f3a58c") +
				shape("M138 62Q168 30 188 46Q182 84 138 84z", "#f5b840") +
				shape("M144 64Q166 44 178 52Q172 76 144 76z", "#f3a58c") +
				shape("M48 70Q50 34 95 34T142 70L152 120Q152 162 95 162T38 120z", "#ffcb55") +
				coat(95, 56, 0.62, 20) +
				oval(95, 132, 61, 33, "#ffe6ae") +
				oval(74, 122, 6, 4.5, "#8a5a35") +
				oval(116, 122, 6, 4.5, "#8a5a35") +
				(mood === "bitter"
					? line("M62 74L84 84L62 94M130 74L108 84L130 94", "#3a3340", 7) +
						box(82, 138, 28, 30, "#f0646a", 13) +
						line("M74 140Q84 132 96 140T118 140", "#8a5a35", 6)
					: mood === "longing"
						? // It looks up, where the leaves are.
							line("M54 66Q64 52 82 54M136 66Q126 52 108 54", "#a8701c", 6) +
							[70, 120]
								.map(
									(x) =>
										oval(x, 84, 15, 17, "#ffffff") +
										oval(x + 4, 76, 9, 10, "#3a3340") +
										disc(x + 7, 72, 3, "#ffffff"),
								)
								.join("") +
							line("M76 146Q95 132 114 146", "#8a5a35", 6)
						: line("M58 74L48 66M62 68L55 58M132 74L142 66M128 68L135 58", "#3a3340", 5) +
							[70, 120]
								.map(
									(x) =>
										oval(x, 84, 14, 16, "#ffffff") +
										oval(x + 5, 91, 9, 9, "#3a3340") +
										disc(x + 7, 87, 3, "#ffffff"),
								)
								.join("") +
							line("M74 142Q95 156 116 142", "#8a5a35", 5)),
		);
	/** All that it has ever had to eat, nibbled short. */
	const lawn = picture("nibbled lawn", 130, 46, () =>
		times(13, (i) =>
			line(
				`M${12 + i * 9} 44Q${12 + i * 9} ${28 - (i % 3) * 5} ${6 + i * 10} ${18 - (i % 4) * 4}`,
				i % 2 ? "#4c9a3a" : "#7cc04f",
				8,
			),
		),
	);
	// Keys are those of the ten items, values the names of their icons, which differ for hat, moon
	// and cake. Each key makes a hidden thing such as "neck hat", so a new piece needs an entry
	// here and an item with the same key. IconName lets the compiler check the values, but the
	// keys are plain strings and go unchecked.
	const NECK: Readonly<Record<string, IconName>> = {
		accordion: "accordion",
		drum: "drum",
		books: "books",
		doughnut: "doughnut",
		hat: "top-hat",
		camera: "camera",
		basket: "basket",
		balloon: "balloon",
		moon: "full-moon",
		cake: "birthday-cake",
	};

	/** What others have instead: it reaches up to the leaves. */
	const proud = picture(
		"long neck",
		230,
		620,
		() =>
			shape("M70 620Q92 330 76 130H150Q164 330 196 620z", "#f5b840") +
			[
				[112, 220, 1, 10],
				[104, 300, 1.1, 70],
				[136, 372, 1.2, 130],
				[102, 452, 1.3, 0],
				[150, 540, 1.4, 40],
			]
				.map(([x, y, size, turn]) => coat(x, y, size, turn))
				.join("") +
			hang(face("proud"), 112, 90) +
			// A twig hangs out of its mouth.
			at(158, 178, hang(icon("herb", 84), 0, 0), 1, 96) +
			line("M100 146Q112 152 126 144", "#8a5a35", 5),
	);
	/** Their backs are seen above the bushes. */
	const back = picture(
		"giraffe's back",
		300,
		190,
		() =>
			shape("M0 10Q40 40 110 38Q230 40 268 84Q292 130 280 190H0z", "#efae3c") +
			[
				[52, 72, 1.2, 20],
				[116, 78, 1.2, 90],
				[178, 84, 1.1, 0],
				[236, 112, 1.1, 50],
			]
				.map(([x, y, size, turn]) => coat(x, y, size, turn))
				.join(""),
	);
	/** The last leaves that nobody has reached. */
	const branch = picture(
		"branch with leaves",
		440,
		190,
		() =>
			line("M430 170Q330 100 256 92Q170 60 96 74Q70 78 58 92", "#8a5a36", 13) +
			hang(icon("herb", 120), 62, 86),
	);
	// Shared by the moon that peeps out and by the item, both 120 in size, so that one lies
	// exactly on the other. The moon reaches up to 376 + 60 = 436 and the cloud only to 330 + 80 =
	// 410, which leaves a strip of 26 to be seen. It is a const tuple because at(...MOON) must be
	// known to spread exactly two numbers.
	const MOON = [-440, 376] as const;
	// The size for the photographer's hand. The item that is dragged has its own icon of 110, so
	// changing one leaves the other as it was.
	const camera = icon("camera", 104);
	// Two poses for somebody who gives a thing away: idle has it in the hand, idle2 sets the thing
	// to null for the empty hand. The girl is built from it with her balloon, and the balloon item
	// therefore has no position of its own.
	const hand = (what: Picture) => ({ idle: breathe({ thing: what }), idle2: breathe({ thing: null }) });

	return {
		row: {
			configId: 4106,
			levelName: "没脖长颈鹿",
			title: "长颈鹿没有脖子！\n找十样东西，接一条给它",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [-40, -130], width: 700 },
		...itemScene(Level4106, {
			place: zoo({ width: 1650, only: ["trees", "fence"] }),
			// The moon is listed before the cloud, and the backs and long necks before the bushes,
			// so that what should hide comes after what it hides. The head has its anchor at 0.08,
			// near its lower edge, so it stands on the point -50, -130 rather than being centred
			// there. The bitter face has the same anchor and is held by the head, so it takes the
			// same place and goes wherever the head goes. The neck area begins at that height as
			// well: 70 - 200 = -130, and it reaches up to 270. The neck pieces wait at one common
			// spot, so their stacking isn't settled here.
			things: () => [
				towed("脖子有售", -450),
				thing("leaf", branch).at(186, 316),
				thing("acacia", tree({ width: 420, height: 780, style: "round" })).at(268, 130),
				group(
					"others",
					thing("", back).at(-122, -84),
					thing("", proud).at(-225, 130),
					thing("", back).at(440, -62),
					thing("", proud).at(292, 75).mirrored(),
					// Their faces.
					area("", -228, 350, 130, 100).inSight(),
					area("", 295, 295, 130, 100).inSight(),
				),
				thing("", bush({ width: 300, height: 150 })).at(-245, -120),
				thing("", bush({ width: 480, height: 170 })).at(410, -165),
				// It doesn't hide all of it.
				thing("glimpse", icon("full-moon", 120)).at(...MOON),
				thing("cloud", cloud({ width: 270, height: 160 })).at(-420, 330),
				thing("water", tub({ width: 150, height: 78 })).at(-196, -372),
				thing("", lawn).at(-96, -408).scaled(1.2),
				thing("body", trunk).at(58, -256).scaled(1.2),
				group(
					"pieces",
					Object.entries(NECK).map(([key, what]) => thing(`neck ${key}`, icon(what, 80)).at(-50, 0).hidden()),
				),
				area("neck", -50, 70, 110, 400),
				thing("head", face("longing"))
					.anchor(0.5, 0.08)
					.at(-50, -130)
					.scaled(1.2)
					.holding(thing("bitter", face("bitter")).anchor(0.5, 0.08).hidden()),
				person(
					"sys",
					"man-curly-hair",
					{ clothes: "suit", top: "navy", bottom: "beige" },
					{
						...hand(camera),
						idle: posing(
							{ handL: [34, 144], head: 7, lean: -5 },
							{ thing: camera, watches: "right", mouth: "flat" },
						),
						idle2: posing({ handR: [96, 100] }, { thing: null, watches: "up right" }),
					},
				)
					.at(-318, -300)
					.scaled(0.88),
				thing("", bench({ width: 260, height: 130 })).at(-600, -330),
				thing("", bench({ width: 260, height: 130 })).at(620, -330),
				person("girl", "girl", { build: "small", clothes: "frock", top: "pink" }, hand(icon("balloon", 150)))
					.at(-516, -392)
					.scaled(0.95),
				person(
					"boy",
					"boy",
					{ build: "small", clothes: "sporty", top: "sky" },
					{ idle: turnAround, idle2: breathe({ thing: icon("birthday-cake", 140) }), idle3: cry },
				)
					.at(420, -330)
					.scaled(0.95),
			],
			onto: ["head", "neck", "body"],
			speaker: "head",
			items: {
				accordion: {
					look: icon("accordion", 120),
					at: [112, -446],
					hint: "地上的手风琴，给没脖子的长颈鹿，能伸能缩",
					says: "手风琴！一转头就唱歌。",
				},
				drum: {
					look: icon("drum", 124),
					at: [262, -440],
					hint: "地上的鼓，给没脖子的长颈鹿",
					says: "咽口水……咚！咚！",
				},
				books: {
					look: icon("books", 110),
					at: [-640, -260],
					hint: "最左边长椅上的书，给没脖子的长颈鹿",
					says: "这一节脖子最有文化。",
				},
				doughnut: {
					look: lyingFlat(icon("doughnut", 116)),
					at: [262, -374],
					hint: "右边的甜甜圈，给没脖子的长颈鹿，先别咬",
					says: "甜甜圈？我低头能咬到吗？",
				},
				hat: {
					look: icon("top-hat", 110),
					at: [640, -250],
					hint: "最右边长椅上的高帽子，给没脖子的长颈鹿",
					says: "帽子戴在脖子上，绅士！",
				},
				camera: {
					look: icon("camera", 110),
					hint: "摄影师手里的相机，给没脖子的长颈鹿",
					says: "咔嚓！脖子自己会拍照。",
				},
				basket: {
					look: icon("basket", 120),
					at: [-420, -420],
					hint: "左边地上的篮子，给没脖子的长颈鹿",
					says: "篮子透风，夏天凉快！",
				},
				balloon: {
					look: icon("balloon", 120),
					hint: "小女孩手里的气球，给没脖子的长颈鹿，别松手",
					says: "这一节轻得想飞走！",
				},
				moon: {
					look: icon("full-moon", 120),
					at: MOON,
					hint: "把左边的云拨开，月亮给没脖子的长颈鹿",
					says: "月亮？难怪我脖子会发光。",
				},
				cake: {
					look: icon("birthday-cake", 120),
					hint: "右边背着身的男孩往上一拨，他的蛋糕给长颈鹿",
					says: "蛋糕脖子！别告诉蚂蚁。",
				},
				cloud: { by: "right" },
				boy: { by: "up" },
			},
			voices: { head: "baby", sys: "man" },
			lines: {
				1: ["head", "别的长颈鹿吃树叶，我只能吃草皮……"],
				12: ["head", "够到啦！啊呜——"],
				13: ["head", "……好苦！我要喝水！"],
				14: ["sys", "水在地上。你……能低头吗？"],
				15: ["sys", "别还我！拍了一天，手都酸了！"],
			},
		}),
	};
});
