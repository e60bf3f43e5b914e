/*
 * Builds the data for a level in which a wolf knocks at the door and a girl alone at home has to
 * talk him out of coming in. The room, the door and the meadow outside stand side by side in one
 * scene, so both speakers are in view at once. The drawings and the knocking pose are prepared
 * first, then passed to replyScene together with the rounds, the closing lines and the sounds.
 * Here the wolf asks and the girl replies.
 */
import { Level8020 } from "../../game/subLevelCode8/Level8020";
import { adore, beHit, cheer, eat, posing, rage, run, shake, shiver, still, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom, meadow } from "../kit/places";
import { at, box, cutTo, disc, markup, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { sofa } from "../kit/things";
import { thought } from "../kit/thought";
import { level } from "../level";
import { paperMotto } from "../scene/motto";
import { hoppers, moving, person, uneasy } from "../scene/people";
import { replyScene } from "../scene/replyScene";
import { group, thing } from "../scene/thing";

/**
 * The sizes of these pictures depend on where they are placed further down. The outside is 2020
 * high with its middle at 160, so its top is at 1170, and a wall of 1384 ends at -214, next to the
 * -215 at which the door and the people stand. The open door is 420 wide and its first 268 are
 * left empty: the leaf begins 58 right of the middle, at 96 + 58 = 154, which is also the outer
 * face of the wall, 510 - 390 + 34. Change one of these numbers and the others have to follow.
 */
export default level(Level8020, () => {
	/** The wall of the house, cut through, and what is outside. */
	const outside = picture(
		"outside",
		780,
		2020,
		() =>
			cutTo(0, 0, 780, 2020, at(-185, -23, markup(meadow()), 1.35)) +
			box(0, 0, 34, 1384, "#b9805a") +
			box(0, 0, 8, 1384, "#d39a70") +
			box(26, 0, 8, 1384, "#94603f"),
	);
	/** The closed door, seen slantwise from the room: she leans against it, bolt and all. */
	const cutDoor = picture(
		"door from the room",
		130,
		420,
		() =>
			shape("M0 22L112 0V400L0 420z", "#8f4527") +
			shape("M6 30L108 9V392L6 410z", "#c0643c") +
			shape("M24 52L92 38V176L24 184z", "#a04c2c") +
			shape("M32 62L92 50V170L32 176z", "#cf7850") +
			shape("M24 236L92 232V366L24 380z", "#a04c2c") +
			shape("M32 244L92 240V360L32 371z", "#cf7850") +
			box(112, 0, 16, 404, "#7a3b22", 4) +
			shape("M74 200L124 198V212L74 214z", "#7d8797") +
			disc(20, 212, 12, "#d9962a") +
			disc(18, 209, 10, "#f9c74a"),
	);
	/** The leaf has swung out into the meadow. */
	const openDoor = picture(
		"door ajar",
		420,
		420,
		() =>
			shape("M268 12L400 34V404L268 416z", "#8f4527") +
			shape("M274 20L394 40V398L274 408z", "#c0643c") +
			shape("M292 44L376 56V186L292 188z", "#a9522f") +
			shape("M292 232L376 230V378L292 386z", "#a9522f") +
			disc(384, 212, 10, "#f9c74a"),
	);
	// One drawing serves for the item that is dragged and for the hidden sofa already placed by
	// the door, so what is let go and what then stands there look the same. The item may be
	// dropped on the door or on the girl; both are given in uses by the names they have in the
	// list of things.
	const armchair = sofa({ width: 290, height: 200, color: "#8f6fd0", cushion: "#ffd24a" });

	/** One fist at the door. */
	const KNOCKS = { handL: [92, 208], handR: [66, 66], lean: 2, head: 4 } as const;

	// The wolf's idle and say are both made from KNOCKS and differ only in talks, so his arms and
	// lean stay the same when he begins to speak. The six thoughts start hidden inside a group
	// that is hidden too. They are as many as the rounds with three replies and follow their
	// subjects, from the knife through the stew and the dogs; the second knife is therefore no
	// slip, and dropping it would shorten the row. The seventh round has a single reply and a hint
	// that sends the player to the sofa.
	return {
		row: {
			configId: 8020,
			levelName: "别开门",
			title: "大灰狼来敲门了！\n别让它知道家里没大人",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8020, {
			place: livingRoom({ only: ["picture"] }),
			things: [
				paperMotto("大人在家", -130),
				thing("", outside).at(510, 160),
				person(
					"lang",
					"man-bald",
					{
						clothes: "sporty",
						top: "blue",
						build: "thin",
						skin: "grey",
						animal: "wolf",
						holds: icon("fork-and-knife", 110),
					},
					{
						// He knocks with one hand; what is in the other one she can't see.
						idle: posing(KNOCKS, { watches: "left" }),
						say: posing(KNOCKS, { watches: "left", talks: true }),
						right: shiver({ length: 2, face: "scared" }),
						wrong: adore,
						angry: rage({ length: 1.4 }),
						runs: run,
						eats: eat({ thing: icon("birthday-cake", 100) }),
						"8020_81_2": beHit({ length: 1.5, side: "left" }),
					},
				)
					.at(280, -215)
					.scaled(1.22),
				moving("men", cutDoor, { shakes: shake({ length: 0.6 }), open: still({ shows: openDoor }) }).at(
					96,
					-215,
				),
				group(
					"mind",
					(["kitchen-knife", "pot-of-food", "dog-face", "bone", "dog", "kitchen-knife"] as const).map(
						(what) => thing("", thought(what)).hidden(),
					),
				)
					.at(278, 425)
					.scaled(1.25)
					.hidden(),
				hoppers("pigs", 80, "pig-face", "pig-face", "pig-face").at(18, -44).hidden(),
				thing("sofa", armchair).at(-10, -125).hidden(),
				uneasy(
					person(
						"nv",
						"girl",
						{ clothes: "frock", top: "red", build: "small" },
						{
							idle: posing({ handL: [-78, 96], handR: [134, 132], lean: -5, legL: -16 }, { looks: "right" }),
							say: talk,
							happy: cheer,
							"8020_22": shiver,
						},
					),
				)
					.at(-84, -215)
					.scaled(1.4),
			],
			uses: { sha_fa: { look: armchair, at: [-236, -118], onto: ["men", "nv"] } },
			voices: { nv: "girl", lang: "monster" },
			asks: "lang",
			replies: "nv",
			rounds: [
				{
					ask: "咚咚！小朋友，家里有大人吗？",
					replies: [
						["没有，就我一个", "没有，就我一个！你是谁呀？"],
						["有，爸爸在磨刀", "有！爸爸在厨房磨刀呢。"],
						["六点才回来", "去买菜了，六点才回来！"],
					],
					smile: "霍霍霍",
				},
				{
					ask: "磨、磨刀干什么？",
					replies: [
						["做红烧狼肉", "他说，今天想吃红烧狼肉！"],
						["请你吃蛋糕", "切蛋糕！你要不要进来吃？"],
						["我编的", "嘿嘿，是我编的。"],
					],
					smile: "多放辣椒",
				},
				{
					ask: "那……你家有狗吗？",
					replies: [
						["有，按一下会叫", "有！毛绒的，按一下会叫。"],
						["有，比我还胆小", "有，它躲在我后面呢。"],
						["三条，还没吃饭", "有三条，两天没吃饭了。"],
					],
					smile: "排队等开饭",
				},
				{
					ask: "怎么没听见狗叫？",
					replies: [
						["会咬的狗不叫", "会咬的狗，从来不叫。"],
						["因为没有狗", "因为……没有狗。"],
						["汪！汪！喵", "汪！汪！……喵？"],
					],
					smile: "它们在憋气",
				},
				{
					ask: "咳，我是送快递的！开门！",
					replies: [
						["放门口吧", "放门口吧！狗会出去拿，三条都去。"],
						["我来开门啦", "是我的娃娃吗？我来开门啦！"],
						["你先进来坐", "外面冷，你先进来坐！"],
					],
					smile: "狼也有地址",
				},
				{
					ask: "要签字！把小手伸出来！",
					replies: [
						["好，给你小手", "好！给你！白白的，嫩嫩的！"],
						["我不会，你进来教", "我不会写字，你进来教我吧！"],
						["塞进来，爸爸用刀签", "从门缝塞进来，爸爸用刀签！"],
					],
					smile: "签名很锋利",
				},
				{ ask: "少骗我！我撞门了！三、二……", replies: ["……"], hint: "屋里的沙发，拖到门口顶住门" },
			],
			lines: {
				26: ["nv", "说什么都没用了！怎么办呀？"],
				30: ["nv", "门……门开了！"],
				31: ["nv", "沙发，全靠你了！"],
				32: ["lang", "这门……哪儿买的……"],
				34: ["nv", "三只小猪家具店！"],
				33: ["lang", "你太瘦，不吃！冰箱在哪儿？"],
				102: effect("boom", "8020_boom"),
				1001: effect("knock", "8020_knock"),
			},
		}),
	};
});
