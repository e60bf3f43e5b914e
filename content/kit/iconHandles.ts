/**
 * How icons are held that don't just lie on a hand: which way, where, and which ones. The place counts from the middle, across
 * and down, in shares of the width and height; of two hands, the first number says how far each is out.
 *
 * One text and not an object: a name that stands alone in quotes would ship its icon to every page.
 */
export const ICON_HANDLES = `
round 0 0 backhand-index-pointing-up cigarette crossed-swords hammer-and-wrench knot ribbon
round 0 .05 telescope
round .02 .02 telephone-receiver
round .04 -.04 bow-and-arrow crayon fountain-pen pen pencil sewing-needle
round -.12 .14 key old-key cucumber test-tube syringe ear-of-corn
round -.16 .4 balloon
round -.2 .22 microphone megaphone bone party-popper firecracker adhesive-bandage
round -.26 .26 razor loudspeaker ping-pong feather
round -.24 .34 herb leafy-green
round -.3 -.3 kitchen-knife poultry-leg
round -.32 .3 magic-wand tennis badminton magnifying-glass-tilted-right
round -.34 -.27 closed-umbrella
round -.12 -.14 thermometer
round .1 -.11 crutch flute trumpet
round .1 .12 folding-hand-fan baby-bottle bottle-with-popping-cork
round .13 -.2 chopsticks hot-pepper carrot pushpin
round .2 .2 flashlight wrench screwdriver axe clinking-glasses
round .2 .27 watermelon gloves toothbrush
round .22 -.22 broom violin guitar banjo paintbrush plunger field-hockey shower
round .24 .24 bouquet hammer pick spoon straight-ruler
round .26 .02 hot-beverage
round .26 .36 fishing-pole
round .29 -.29 dagger white-cane
round .3 .26 lollipop carpentry-saw water-pistol
round .32 .32 magnifying-glass-tilted-left
round .37 .02 beer-mug teapot
round .38 .27 cooking dango
round 0 .18 bubble-tea cup-with-straw fork-and-knife glass-of-milk lotion-bottle electric-plug studio-microphone wine-glass
round 0 .3 umbrella candle ring french-fries lipstick tropical-drink cocktail-glass rose soft-ice-cream chequered-flag
round 0 .34 cactus tulip placard wilted-flower
hangs -.15 -.36 shopping-bags stethoscope chains
hangs 0 -.22 money-bag scissors briefs
hangs 0 -.28 magnet shorts t-shirt
hangs 0 -.35 briefcase takeout-box socks handbag basket hair-pick toolbox coat dress scarf anchor hook fire-extinguisher
hangs 0 -.41 headphone luggage red-paper-lantern backpack bell sports-medal
hangs .28 -.34 label
lies 0 .05 glasses sunglasses
lies 0 .14 bacon baguette-bread candy peanuts skateboard television ticket admission-tickets yarn
lies 0 .2 brain cloud grapes hot-dog soap roasted-sweet-potato keyboard ambulance cat dog poodle deer donkey rooster banana
lies 0 .24 spider sauropod cheese-wedge crab fish tropical-fish gem-stone hedgehog lemon sandwich shaved-ice turtle ringed-planet love-letter
lies 0 .28 artist-palette butter garlic octopus onion peach ring-buoy roll-of-paper custard fork-and-knife-with-plate motor-scooter
lies .16 .32 sake
lies 0 .36 canned-food chart-increasing chess-pawn hourglass-done identification-card mahjong-red-dragon mantelpiece-clock pile-of-poo rabbit snowman tear-off-calendar triangular-ruler mirror mobile-phone clipboard
both .36 .11 amphora teddy-bear video-game
both .34 .2 popcorn
both .41 .2 basketball soccer-ball pot-of-food shallow-pan-of-food
both .42 .24 camera
both .38 .26 wrapped-gift package teacup-without-handle
both .34 .3 steaming-bowl bowl-with-spoon green-salad
both .41 .31 radio world-map cooked-rice
both .32 .35 scroll birthday-cake ice-cream crystal-ball
both .41 .35 open-book books framed-picture newspaper laptop
`;
