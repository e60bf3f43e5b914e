/*
 * Sets up a game of judgement: the player stands in for a guard, compares four neighbours with
 * their identity cards and lets them pass or stops them. A neighbour is made of three parts, a
 * hidden person, a hidden card named after that person, and an entry in `questions` with two
 * answers. The second one is a leopard in a coat, whom the scissors from the counter lay bare. A
 * fifth card belongs to the guard himself. Persons and cards are tied by name, but the questions
 * name nobody and follow the order in which the neighbours are listed.
 */
import type { Picture } from "../../engine";
import { Level4031 } from "../../game/subLevelCode4/Level4031";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { comeIn, portrait, posing, pulledDown, rage, runOff, shake } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { houseFront } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { house, signboard } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { twoLooks } from "../scene/stage";
import { tell } from "../scene/steps";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { accepts, draggable, taps } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * The display is placed 14 lower than `SCREEN_AT`, because its two legs belong to the picture: the
 * frame is 182 high out of 210, so its middle is at 91 and not at 105. Lowered by those 14, the
 * frame has its middle where the cards have theirs.
 */
export default level(Level4031, () => {
	/** Where the cards are seen. */
	const SCREEN_AT = [238, 398] as const;

	const mole = picture("mole", 8, 8, () => disc(4, 4, 4, "#3a2320"));
	/** Whatever the blast has done to him, his mole is the same. */
	const withMole = combined(portrait("man-scientist", 130), [mole, 22, -30]);
	// At a scale of 0.74 a card of 330 by 210 becomes about 244 by 155 and just fits the 250 by
	// 162 inside the display. All the cards lie on the same spot and start hidden, so one has to
	// go before the next is shown. `mark` is the clue that counts, as the photo need not look like
	// the visitor.
	const identity = (name: string, photo: Picture, mark: Picture) =>
		thing(
			`shenfen_${name}`,
			picture(
				`card of ${name}`,
				330,
				210,
				() =>
					box(0, 0, 330, 210, "#5a86b8", 16) +
					box(5, 5, 320, 200, "#eaf4fb", 13) +
					box(18, 36, 130, 146, "#c9e2f2", 8) +
					hang(photo, 83, 108) +
					line("M170 54H300M170 84H270", "#8fa9c2", 11) +
					hang(mark, 232, 146),
			),
		)
			.at(...SCREEN_AT)
			.scaled(0.74)
			.hidden();
	/** Shows the card of whoever stands at the gate; it stands on the guard's booth. */
	const display = picture(
		{ name: "display on the booth", tells: true },
		270,
		210,
		() =>
			box(48, 170, 20, 40, "#5f7f9f") +
			box(202, 170, 20, 40, "#5f7f9f") +
			box(0, 0, 270, 182, "#3f6490", 16) +
			box(10, 10, 250, 162, "#24405f", 9) +
			disc(135, 70, 27, "#3f6490") +
			shape("M86 156Q88 106 135 106T184 156z", "#3f6490"),
	);
	/** What a guard needs on his counter. */
	const mug = picture(
		"mug for pens",
		74,
		56,
		() =>
			box(50, 12, 22, 30, "#4f7fb0", 9) +
			box(56, 19, 9, 16, "#dfeef6", 4) +
			box(0, 0, 58, 56, "#5f93c8", 7) +
			box(0, 0, 58, 9, "#2f5f8f", 4),
	);
	// A dark ring around a lighter heart: for a size of 10 the inner disc has a radius of 4.8.
	// Face and body both use it, so their spots match.
	const spot = (x: number, y: number, size: number) =>
		disc(x, y, size, "#7a4420") + disc(x + 1, y + 1, size * 0.48, "#e8963a");
	/** Her coat is sewn shut; but what is that behind it? */
	const sewnShut = picture("coat that is sewn shut", 320, 400, () => {
		// Kept in a constant because it is drawn twice: brown and 27 wide, then yellow and 21
		// wide, which leaves a rim of 3 on either side. The dark disc at 267, 166 caps the end of
		// this path and has to follow when the path changes.
		const tail = "M206 300C268 318 292 262 262 222Q240 190 268 164";
		return (
			line(tail, "#c9742a", 27) +
			line(tail, "#f9b44e", 21) +
			[
				[232, 300],
				[258, 284],
				[270, 254],
				[256, 220],
				[248, 192],
			]
				.map(([x, y]) => disc(x, y, 6, "#7a4420"))
				.join("") +
			disc(267, 166, 11, "#5a3018") +
			line("M160 150V330", "#8a3a2c", 5) +
			times(8, (i) => line(`M149 ${160 + i * 22}L171 ${168 + i * 22}`, "#fff3d4", 5))
		);
	});
	/** Only now one sees them: on his forehead and his cheeks, too. */
	const freckles = overHead(
		picture("spots on a face", 210, 210, () =>
			[
				[82, 44, 8],
				[128, 44, 8],
				[105, 62, 7],
				[40, 112, 9],
				[170, 112, 9],
				[50, 142, 8],
				[160, 142, 8],
				[60, 74, 8],
				[150, 74, 8],
			]
				.map(([x, y, size]) => spot(x, y, size))
				.join(""),
		),
	);
	// The spots come in pairs mirrored about x 75, such as 24 and 126, with heights that differ by
	// 4 at most. They are worn in the `bare` look, together with `freckles`, and not before the
	// coat is open.
	const spots = picture("spots of a leopard", 150, 190, () =>
		[
			[24, 56, 11],
			[126, 52, 11],
			[12, 92, 12],
			[138, 94, 12],
			[20, 132, 13],
			[130, 134, 13],
			[44, 30, 9],
			[106, 30, 9],
			[42, 166, 11],
			[108, 168, 11],
		]
			.map(([x, y, size]) => spot(x, y, size))
			.join(""),
	);
	/** Its window is wide open, and whoever has the watch sits in it. */
	const guardHouse = picture(
		"guard house",
		310,
		560,
		() =>
			box(14, 30, 282, 530, "#eef3f6", 8) +
			box(0, 0, 310, 44, "#5a86b8", 10) +
			box(28, 66, 254, 244, "#5a86b8", 10) +
			box(38, 76, 234, 234, "#8fcde8", 6) +
			shape("M60 310L150 76H204L114 310z", "#b5e2f4"),
	);
	/** Before him, with room for what a guard needs. */
	const counter = picture(
		"counter of the guard house",
		326,
		252,
		() =>
			box(0, 0, 326, 30, "#8fa9c2", 8) +
			box(0, 0, 326, 10, "#c5d6e4", 5) +
			box(22, 30, 282, 12, "#c9d6e0") +
			box(22, 104, 282, 18, "#5a86b8") +
			hang(icon("shield", 90), 163, 184),
	);
	const post = (x: number) => box(x, 60, 34, 150, "#5a86b8", 6) + box(x - 6, 200, 46, 16, "#3f6490", 5);
	const stripes = () =>
		box(0, 0, 440, 30, "#ffffff", 10) + times(5, (i) => box(20 + i * 84, 0, 46, 30, "#f0464d"));
	// The posts are moved down by 300 to make room for the raised arm in the same frame, so they
	// stay still when the looks change. Raised, the arm is turned by -90 and scaled to 0.8: 440
	// becomes 352, and from 380 it reaches up to 28. At full length it would end at -60 and stick
	// out of the picture.
	const boom = (isUp: boolean) =>
		picture(`barrier ${isUp}`, 500, 520, () =>
			at(0, 300, post(10) + post(450) + (isUp ? at(456, 80, stripes(), 0.8, -90) : at(24, 84, stripes()))),
		);
	// The four neighbours take these two motions as they are; the guard spreads them and adds
	// `idle` and `speak2`. A change here therefore alters how all five come and go.
	const visits = { come: comeIn({ length: 1 }), go_out: runOff({ length: 1 }) };
	// This one is the mark on the first card. The man carries a larger one of his own, and the
	// hint for his question rests on the two being the same object.
	const laptop = icon("laptop", 84);

	/** Held like a flag: lunch! */
	const CHOPSTICKS = byHandle(icon("chopsticks", 130), -0.22, 0.4);
	/** Left behind for the deputy. */
	const cap = picture(
		"cap of a guard",
		130,
		74,
		() =>
			shape("M8 30Q64 -18 122 30Q112 48 104 50H26Q14 46 8 30z", "#3f9be0") +
			box(26, 44, 78, 14, "#2b5f96", 4) +
			shape("M20 56Q65 48 110 56Q100 74 65 73T20 56z", "#26334d") +
			disc(65, 30, 9, "#ffcf4a"),
	);

	/** He has the cap, the badge and the whole gate to himself, and salutes in his sleep. */
	const deputy = picture("dog on duty", 270, 270, () => {
		// The raised arm and paw are drawn after the cap, so that they lie over it. In the scene
		// the dog is listed between guard house and counter, which puts him inside the window and
		// behind the counter.
		const [fur, light, brown] = ["#e3a258", "#f7dcb2", "#a8642f"];
		return (
			shape("M52 270Q48 176 134 170Q222 176 218 270z", fur) +
			shape("M98 270Q100 206 134 204Q168 206 170 270z", light) +
			line("M84 194Q134 226 184 194", "#d9404a", 17) +
			disc(134, 216, 15, "#ffcf4a") +
			oval(134, 124, 82, 74, fur) +
			// One eye is nearly open.
			oval(102, 116, 17, 18, "#ffffff") +
			disc(103, 124, 8, "#3d2620") +
			shape("M82 118Q84 94 102 94T122 118z", "#cf8a44") +
			line("M82 118H122M146 120Q164 132 182 120", "#5a3526", 6) +
			oval(134, 158, 47, 33, light) +
			oval(134, 140, 18, 12, "#3d2620") +
			line("M134 152V164M108 166Q122 178 134 164Q146 178 160 166", "#5a3526", 5) +
			shape("M140 172Q138 198 152 200Q166 196 160 168z", "#f5808c") +
			shape("M58 84Q14 92 22 160Q32 188 54 164Q66 130 72 100z", brown) +
			shape("M208 84Q250 96 244 150Q232 172 214 152Q202 126 196 100z", brown) +
			at(58, 18, markup(cap), 1.18, -7) +
			// The right paw is at the cap, as it should be.
			line("M206 262Q262 212 222 96", "#c98440", 42) +
			line("M206 262Q262 212 222 96", "#ecb26c", 36) +
			oval(212, 82, 27, 21, light) +
			line("M194 78H206M192 88H205", brown, 4)
		);
	});

	// In all four questions the first choice lets the visitor in and the second stops him, so a
	// new question should keep that order. By the hints the answers are pass, stop, pass, pass.
	// Among the lines, 14 is for somebody wrongly let in, 19 for somebody wrongly kept out and 15
	// for a round without mistakes; 16 is a sound instead of speech.
	return {
		row: {
			configId: 4031,
			levelName: "身份证不像你",
			title: "照片和本人，怎么都不像？\n四位邻居，放行还是拦下",
			time: 180,
			tipType: "E",
		},
		...selectScene(Level4031, {
			place: houseFront({ only: ["path", "flowers"], width: 1250 }),
			// The neighbours share one spot and one scale and start hidden, so they take turns
			// there. The gate is listed after them and before the guard: its arm crosses the
			// visitors but not him. `xiao_mei` is wrapped twice more than the rest: `taps` answers
			// a touch with `tug`, and `accepts` takes the scissors and tells `cut`. The mug is
			// listed after the scissors and hides their lower part, so that they seem to stand in
			// it.
			things: () => [
				banner("照片仅供参考", 70, 690, "#2f7fb8"),
				thing("", toned(house({ width: 420, height: 470 }), "#dfeedd", 0.3)).at(-120, 160),
				// Now one knows where the photographs come from.
				thing("", toned(house({ width: 260, height: 350 }), "#dfeedd", 0.2)).at(-512, 100),
				thing("", signboard({ width: 216, height: 70, style: "plaque" }))
					.at(-512, 46)
					.holding(words("包美照相馆", 38, [190, 60])),
				thing("", icon("bicycle", 170)).at(520, -110),
				thing("", display).at(SCREEN_AT[0], SCREEN_AT[1] - 14),
				thing("", guardHouse).at(222, 20),
				// Who really looks after the gate.
				moving("", deputy, { idle: shake({ length: 6 }) }).at(208, -12),
				thing("", counter).at(222, -134),
				identity("cheng_xu", portrait("man-curly-hair", 120), laptop),
				identity("xiao_mei", portrait("woman-curly-hair", 120), icon("hibiscus", 80)),
				identity("bo_shi", withMole, icon("test-tube", 80)),
				identity("bao_an", portrait("baby", 130), icon("steaming-bowl", 80)),
				identity("nai_nai", portrait("old-woman", 120), icon("skateboard", 80)),
				nearer(
					person(
						"cheng_xu",
						"man-bald",
						{ clothes: "shirt", top: "blue", face: "tired", holds: icon("laptop", 150) },
						visits,
					)
						.at(-20, -225)
						.scaled(1.16)
						.hidden(),
					1.14,
				),
				accepts(
					taps(
						nearer(
							person(
								"xiao_mei",
								"woman",
								{ clothes: "robe", top: "rosy", bottom: "red", wears: sewnShut, hat: icon("hibiscus", 84) },
								visits,
								{
									bare: {
										animal: "cat-face",
										clothes: "fur",
										top: "#f9b44e",
										trim: "#ffdea7",
										wears: spots,
										hat: freckles,
										face: "shocked",
									},
								},
							)
								.at(-20, -225)
								.scaled(1.16)
								.hidden(),
							1.14,
						),
						Level4031,
						"tug",
						"",
						{ anyhow: true },
					),
					"jian_dao",
					[tell(Level4031, "cut")],
					{ onlyOnce: false },
				),
				nearer(
					person(
						"bo_shi",
						"person-curly-hair",
						{
							clothes: "shirt",
							top: "white",
							face: "dazed",
							hat: icon("dashing-away", 130),
							holds: icon("test-tube", 104),
							// In the other hand it would lie on the dog's face.
							holdsIn: "left",
						},
						visits,
					)
						.at(-20, -225)
						.scaled(1.16)
						.hidden(),
					1.14,
				),
				nearer(
					person(
						"nai_nai",
						"old-woman",
						{
							clothes: "sporty",
							top: "pink",
							hat: pulledDown(icon("sunglasses", 130), 44),
							holds: icon("skateboard", 118),
						},
						visits,
					)
						.at(-20, -225)
						.scaled(1.16)
						.hidden(),
					1.14,
				),
				twoLooks("gate", boom(false), boom(true)).at(-96, 14),
				nearer(
					person(
						"bao_an",
						"man-police-officer",
						{ clothes: "uniform", top: "navy" },
						{
							...visits,
							idle: posing(
								{ handL: [84, 118], handR: [80, 60], lean: 10, head: -12, legL: -34, legR: 22 },
								{ thing: CHOPSTICKS, side: "left", watches: "right", mouth: "grin" },
							),
							speak2: rage(),
						},
						{ fed: { holds: icon("steaming-bowl", 130) } },
					)
						.at(-160, -440)
						.scaled(1.56),
					1.14,
				),
				draggable(thing("jian_dao", icon("scissors", 84)).at(334, 24), "jian_dao", {
					drag: { isSuccessHide: true, lifts: true },
				}),
				thing("", mug).at(348, -12),
			],
			questions: [
				{
					asks: "我回家！照片？那是入职前拍的。",
					hint: "选“放行”：卡上有电脑，他也抱着",
					choices: [
						{ look: "check-mark-button", says: "谢谢！头发要是也能放行就好了。" },
						{ look: "cross-mark", says: "呜……连保安都不认识我的头顶！" },
					],
				},
				{
					asks: "人家是小美～头发拉直了，认不出啦？",
					hint: "岗亭的剪刀给穿大衣的她，再选“拦下”",
					choices: [
						{ look: "check-mark-button", says: "谢啦～嗷……咳，谢啦！" },
						{ look: "cross-mark", says: "行行行，下次穿条纹！" },
					],
				},
				{
					asks: "实验很成功！就是……炸了一点点。",
					hint: "选“放行”：卡上有试管，他也拿着",
					choices: [
						{ look: "check-mark-button", says: "谢谢！离我远点，我还会响。" },
						{ look: "cross-mark", says: "这是科学的烟！你不懂！" },
					],
				},
				{
					asks: "哟！奶奶我退休了，刚学的滑板！",
					hint: "选“放行”：卡上的滑板，她带来了",
					choices: [
						{ look: "check-mark-button", says: "爱你哟！让开，我要起飞了！" },
						{ look: "cross-mark", says: "你小时候，尿布还是我洗的！" },
					],
				},
			],
			voices: { bao_an: "man", cheng_xu: "man", xiao_mei: "man", bo_shi: "man", nai_nai: "oldWoman" },
			lines: {
				1: ["bao_an", "我去吃碗面，你帮我看会儿门！"],
				14: ["bao_an", "我就吃了碗面，这位是怎么进来的？！"],
				19: ["bao_an", "我就吃了碗面，你把谁关在门外了？！"],
				15: ["bao_an", "一个没错！……这证上是我？怎么不像？"],
				16: effect("cut", "4031_16"),
				17: ["xiao_mei", "我的大衣！……这是豹纹，今年流行！"],
				20: ["xiao_mei", "哎哟别扯！这大衣……缝得可牢啦～"],
				18: ["xiao_mei", "没证据？那我自己钻进去啦～"],
			},
		}),
	};
});
